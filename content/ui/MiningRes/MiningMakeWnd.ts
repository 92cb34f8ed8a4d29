// Makes mining stones of others.
import { ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import {
  actions,
  button,
  component,
  dialog,
  FILL,
  list,
  listPanel,
  mask,
  picture,
  row,
  selected,
  stack,
} from '../form';

/**
 * The whole recipe is one button, and the frame shows when it is the selected one in its list. The
 * inner list has selection turned off, so its stones aren't chosen one by one. It gets what the
 * fixed parts leave: 574 - 48 - 48 - 104 - 32 = 342.
 */
export const MakeCell = button('ukwe8', { resulltItem: ComItemIcon, itemList: list(ComItemIcon) }, (m) =>
  stack(
    { w: 574, h: 140 },
    picture('CommonRes/row')(FILL),
    picture('CommonRes/selected')({ ...FILL, show: selected('yes') }),
    row(
      { ...FILL, left: 24, right: 24, gap: 16 },
      m.itemList({ grow: true, h: 104, layout: 'row', gap: 12, selection: 'none' }),
      picture('CommonRes/arrow')({ w: 48, h: 48 }),
      m.resulltItem({ w: 104, h: 104 }),
    ),
  ),
);

/**
 * subList keeps its selection, since a recipe is chosen there. The three buttons share one width,
 * and only makeBtn is marked as the main one.
 */
export const MiningMakeWnd = component(
  'ukwe7',
  {
    bgMask: mask,
    titleBg: CommonWindow,
    subList: list(MakeCell),
    makeBtn: ButtonSmall,
    exchangeBtn: ButtonSmall,
    oneKeyMakeBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.titleBg, behind: m.bgMask },
      listPanel(m.subList, { gap: 8 }),
      actions(m.exchangeBtn({ w: 180 }), m.oneKeyMakeBtn({ w: 180 }), m.makeBtn({ w: 180, purpose: 'main' })),
    ),
);
