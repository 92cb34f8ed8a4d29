// MiningMakeWnd and the parts that only it uses.
import { ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { button, component, list, mask } from '../form';

export const MakeCell = button('ukwe8', { resulltItem: ComItemIcon, itemList: list(ComItemIcon) });

export const MiningMakeWnd = component('ukwe7', {
  bgMask: mask,
  titleBg: CommonWindow,
  subList: list(MakeCell),
  makeBtn: ButtonSmall,
  exchangeBtn: ButtonSmall,
  oneKeyMakeBtn: ButtonSmall,
});
