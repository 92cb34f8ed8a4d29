// LoginTip.
import { component, mask, text } from '../form';
import { ButtonBig, CommonWindow } from './shared';

export const LoginTip = component('ytjton', {
  bgMask: mask,
  comPanel: CommonWindow,
  btnSure: ButtonBig,
  des: text,
});
