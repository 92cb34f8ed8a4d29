// GoCheckPointWnd.
import { ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const GoCheckPointWnd = component('u15811', {
  bgMask: mask,
  comWindow: CommonWindow,
  goBtn: ButtonSmall,
  list: list(ComItemIcon),
  loadBg: loader,
  desStr_2: text,
  desStr: text,
});
