// ComCheckAwardWnd_2.
import { component, list, pages, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';

export const ComCheckAwardWnd_2 = component('zl0ee6', {
  btnType: pages(4),
  btn: ButtonBig,
  comWindow: CommonWindow,
  desStr: text,
  getBtn: ButtonBig,
  list: list(ComItemIcon),
});
