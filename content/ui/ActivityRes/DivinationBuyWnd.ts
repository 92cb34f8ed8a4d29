// DivinationBuyWnd and the parts that only it uses.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const DivinationBuyCell = component('fagcu2', {
  loadBg: loader,
  loadTex: loader,
  loadIcon: loader,
  loadBox: loader,
  desStr: text,
  list: list(ComItemIcon),
  btn: ButtonBig,
});

export const DivinationBuyWnd = component('heuljb', {
  buyCell_0: DivinationBuyCell,
  buyCell_1: DivinationBuyCell,
  btnClose: CloseButton,
});
