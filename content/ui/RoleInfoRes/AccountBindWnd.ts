// AccountBindWnd.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, field, input, mask, pages, text } from '../form';

export const AccountBindWnd = component('hir4fh', {
  type: pages(2),
  phone: pages(2),
  maskBg: mask,
  comPanel: CommonWindow,
  txtInfo: text,
  phoneBtn: ButtonSmall,
  nameCom1: field,
  nameCom2: field,
  nameCom3: field,
  nameCom4: field,
  codePrompt: text,
  txtInputCode: input,
  phonePrompt: text,
  txtInputPhone: input,
  sendTxt: text,
  sendCode: ButtonSmall,
  cdTime: text,
  emailPrompt: text,
  txtInputEmail: input,
  passPrompt: text,
  txtInputPass: input,
  emailBtn: ButtonSmall,
});
