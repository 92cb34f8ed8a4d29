// Which moulds are listed: by colour and by army.
import { ButtonBig, ButtonSmall, CheckButton, CommonWindow } from '../CommonRes';
import { actions, component, dialog, grid, mask, pages, text } from '../form';
import { heading } from './shared';

/**
 * Lays out a filter dialogue: two headed groups of check buttons, then a button to clear and one
 * to confirm. The four quality buttons fall into two rows, each 2 x 290 + 16 = 596 wide, and the
 * three army buttons into one of 3 x 190 + 2 x 12 = 594, so both groups look equally wide.
 */
export const EquipSelectFactorPanel = component(
  'lr8cj',
  {
    Model: pages(3),
    bgMask: mask,
    comWindow: CommonWindow,
    btnQuality1: CheckButton,
    btnQuality2: CheckButton,
    btnQuality3: CheckButton,
    btnQuality4: CheckButton,
    btnArmyType1: CheckButton,
    btnArmyType2: CheckButton,
    btnArmyType3: CheckButton,
    btnOK: ButtonBig,
    btnClear: ButtonSmall,
    txtTitle1: text,
    txtTitle2: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.txtTitle1(heading),
      grid(
        2,
        { gap: 16 },
        ...[m.btnQuality1, m.btnQuality2, m.btnQuality3, m.btnQuality4].map((one) => one({ w: 290 })),
      ),
      m.txtTitle2(heading),
      grid(3, { gap: 12 }, ...[m.btnArmyType1, m.btnArmyType2, m.btnArmyType3].map((one) => one({ w: 190 }))),
      actions(m.btnClear({ h: 76, w: 200 }), m.btnOK),
    ),
);
