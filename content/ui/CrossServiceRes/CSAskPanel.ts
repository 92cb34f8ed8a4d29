// CSAskPanel.
import { ButtonBig, ButtonSmall } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const CSAskPanel = component('q7331v', {
  bgMask: mask,
  imgLoader: loader,
  txtName: text,
  txtDesc: text,
  btnOK: ButtonBig,
  btnExit: ButtonSmall,
});
