// One checkpoint: who holds it, who beats them, and what the first victory brings.
import { ButtonBig, ComAwardIcon, ComKeZhiCell, CommonWindow } from '../CommonRes';
import { actions, component, dialog, list, mask, row, text } from '../form';
import { shelf } from './shared';

/**
 * A dialog that stacks four headed blocks from top to bottom: two lines of text, a shelf of
 * heroes, a row with the two keZhi cells and a shelf of awards. The numbers in the heading names
 * do not follow the screen. desStr_3 stands above the cells and desStr_2 comes after it, above the
 * awards, so a text filled in by number must be matched to this order.
 */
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
      shelf(m.heroList, 176),
      m.desStr_3({ style: 'heading', size: 26 }),
      row({ gap: 72, justify: 'center', h: 56 }, m.keZhiCell_0, m.keZhiCell_1),
      m.desStr_2({ style: 'heading', size: 26 }),
      shelf(m.awardList, 176),
      actions(m.checkAttrBtn({ purpose: 'other' }), m.challengeBtn({ purpose: 'main' })),
    ),
);
