// FriendsApplyWnd.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, input, mask, pages, text } from '../form';

export const FriendsApplyWnd = component('kgmh9', {
  ShowPromptInfo: pages(2),
  maskBg: mask,
  titleBg: CommonWindow,
  sendBtn: ButtonBig,
  inputField: input,
  hitLabel: text,
  desStr: text,
});
