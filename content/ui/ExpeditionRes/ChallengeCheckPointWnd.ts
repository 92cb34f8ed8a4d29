// One checkpoint: who holds it, who beats them, and what the first victory brings.
import { ButtonBig, ComAwardIcon, ComKeZhiCell, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, list, mask, picture, row, stack, text } from '../form';

/** Cards and icons in a hollow of the panel. */
const shelf = (icons: ReturnType<typeof list>, h: number) =>
  stack(
    { h },
    picture('CommonRes/dark')(FILL),
    icons({ ...FILL, left: 14, right: 14, top: 12, layout: 'row', gap: 14, selection: 'none' }),
  );

export const ChallengeCheckPointWnd = component(
  'u158z',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    checkAttrBtn: ButtonBig,
    challengeBtn: ButtonBig,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    contentStr: text,
    heroList: list(ComAwardIcon),
    awardList: list(ComAwardIcon),
    keZhiCell_0: ComKeZhiCell,
    desStr_3: text,
    keZhiCell_1: ComKeZhiCell,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask, gap: 10 },
      m.desStr_0({ style: 'heading', size: 26 }),
      m.contentStr({ lines: 2, middle: true }),
      m.desStr_1({ style: 'heading', size: 26 }),
      shelf(m.heroList, 160),
      m.desStr_3({ style: 'heading', size: 26 }),
      row({ gap: 16, justify: 'center', h: 56 }, m.keZhiCell_0, m.keZhiCell_1),
      m.desStr_2({ style: 'heading', size: 26 }),
      shelf(m.awardList, 160),
      actions(m.checkAttrBtn({ purpose: 'other' }), m.challengeBtn({ purpose: 'main' })),
    ),
);
