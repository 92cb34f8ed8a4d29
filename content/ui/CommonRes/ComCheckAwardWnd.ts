// ComCheckAwardWnd.
import { component, list } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';

export const ComCheckAwardWnd = component('l2levx', {
  btn: ButtonBig,
  comWindow: CommonWindow,
  list: list(ComItemIcon),
});
