// SevenDayExChangeWnd and the parts that only it uses.
import { ButtonBig, ComAwardIcon, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const SevenDayCheckAwardCell = component('rhbzf0', {
  exChangeList: list(ComAwardIcon),
  getBtn: ButtonBig,
  itemIR: ComItemIcon,
  jinduStr: text,
  titleDes: text,
});

export const SevenDayExChangeWnd = component('rhbzey', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(SevenDayCheckAwardCell),
  loadBg: loader,
});
