// CSScuffleLoginPanel.
import { ButtonBig } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const CSScuffleLoginPanel = component('jxebe', {
  bgMask: mask,
  imgLoader: loader,
  txtName: text,
  txtDesc: text,
  btnOK: ButtonBig,
});
