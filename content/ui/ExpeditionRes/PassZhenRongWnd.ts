// With whom a ranked player has come so far.
import { ButtonBig, ComAwardIcon, ComHeroIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { actions, column, component, dialog, FILL, list, mask, picture, row, stack, text } from '../form';

const shelf = (icons: ReturnType<typeof list>, h: number) =>
  stack(
    { h },
    picture('CommonRes/dark')(FILL),
    icons({ ...FILL, left: 14, right: 14, top: 12, layout: 'row', gap: 14, selection: 'none' }),
  );

export const PassZhenRongWnd = component(
  'u1581i',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    checkInfoBtn: ButtonBig,
    checkAttrBtn: ButtonBig,
    userIcon: ComPlayerHeadIcon,
    heroList: list(ComHeroIcon),
    armsList: list(ComAwardIcon),
    gangNameStr: text,
    desStr_1: text,
    desStr_2: text,
    playerNameStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      row(
        { h: 108, gap: 16 },
        m.userIcon({ w: 104, h: 104 }),
        column(
          { grow: true, gap: 6, justify: 'center' },
          m.playerNameStr({ style: 'heading' }),
          m.gangNameStr,
        ),
      ),
      m.desStr_1({ style: 'heading', size: 26 }),
      shelf(m.heroList, 240),
      m.desStr_2({ style: 'heading', size: 26 }),
      shelf(m.armsList, 160),
      actions(m.checkInfoBtn({ purpose: 'other' }), m.checkAttrBtn({ purpose: 'other' })),
    ),
);
