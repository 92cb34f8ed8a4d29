// EmperorChangeNoticWnd.
import { ButtonSmall, CommonTabWindow } from '../CommonRes';
import { component, input, mask, pages, text } from '../form';

export const EmperorChangeNoticWnd = component('gg9rf2k', {
  ShowPromptInfo: pages(2),
  bgMask: mask,
  comPanel: CommonTabWindow,
  changeBtn: ButtonSmall,
  contentPrompt: text,
  editDes: input,
  desStr: text,
});
