// With whom a ranked player has come so far.
import { ButtonBig, ComAwardIcon, ComHeroIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { actions, column, component, dialog, list, mask, row, text } from '../form';
import { shelf } from './shared';

/**
 * A dialog that names a player beside a portrait and shows the heroes and the arms on two shelves.
 * The shelf of heroes is higher, 240 against 176, and sets a gap of 14, while the other leaves the
 * gap to shelf. Both buttons have the purpose 'other', so neither stands out as the main one.
 */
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
      shelf(m.heroList, 240, 14),
      m.desStr_2({ style: 'heading', size: 26 }),
      shelf(m.armsList, 176),
      actions(m.checkInfoBtn({ purpose: 'other' }), m.checkAttrBtn({ purpose: 'other' })),
    ),
);
