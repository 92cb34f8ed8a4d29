// Whom the troops hunt by themselves, and what that takes.
import { BtnAdd, ButtonBig, CommonWindow, GroupSlider } from '../CommonRes';
import { component, dialog, FILL, list, mask, picture, row, stack, text } from '../form';
import { chooseLevel, WorldSearchInfoCell } from './shared';

/**
 * Builds a dialog that reads downwards: what can be picked, the level slider with its limit, two
 * lines with numbers, and the button that confirms. NUMBER gives both numbers the same size and
 * width, so that they can stand below each other.
 */
const NUMBER = { style: 'number', size: 26, at: 'right', w: 130, h: 40 } as const;

/**
 * chooseLevel gets no chosen parts here, so the row over the slider stays empty. The second line
 * ends 84 from the right, not 8: that leaves out the 8 of the gap and 68 for a button like btnAdd.
 */
export const WorldMonsterSelectPanel = component(
  'cvpk1v',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    lstItems: list(WorldSearchInfoCell),
    sliderCount: GroupSlider,
    btnAdd: BtnAdd,
    txtInfo_1: text,
    txtInfo_2: text,
    txtLast: text,
    txtUse: text,
    txtMaxTip: text,
    btnOK: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 14 },
      m.lstItems({ h: 192, layout: 'flow', gap: 16, rowsAt: 'center', selection: 'none' }),
      chooseLevel(m.sliderCount, m.txtMaxTip({ style: 'small', at: 'center', h: 30 })),
      stack(
        { h: 76 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 8, gap: 8 },
          m.txtInfo_1({ grow: true, h: 40 }),
          m.txtLast(NUMBER),
          m.btnAdd,
        ),
      ),
      stack(
        { h: 60 },
        picture('CommonRes/row')(FILL),
        row({ ...FILL, left: 20, right: 84, gap: 8 }, m.txtInfo_2({ grow: true, h: 40 }), m.txtUse(NUMBER)),
      ),
      m.btnOK({ align: 'center' }),
    ),
);
