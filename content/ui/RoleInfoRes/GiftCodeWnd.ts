// GiftCodeWnd.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, field, input, mask, text } from '../form';

export const GiftCodeWnd = component('vfq3fi', {
  maskBg: mask,
  comPanel: CommonWindow,
  nameCom: field,
  codePrompt: text,
  txtInputCode: input,
  getBtn: ButtonBig,
});
