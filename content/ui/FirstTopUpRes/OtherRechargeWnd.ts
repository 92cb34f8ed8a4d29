// OtherRechargeWnd.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const OtherRechargeWnd = component('tjnn1x', {
  bgMask: mask,
  loadBg: loader,
  btnClose: CloseButton,
  btn: ButtonBig,
  list_2: list(ComItemIcon),
  list: list(ComItemIcon),
  titleStr_2: text,
  titleStr: text,
  desStr_2: text,
  desStr: text,
  loadIcon: loader,
});
