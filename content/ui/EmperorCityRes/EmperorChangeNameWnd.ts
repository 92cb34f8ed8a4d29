// EmperorChangeNameWnd.
import { ButtonSmall, CommonTabWindow } from '../CommonRes';
import { component, input, mask, pages, text } from '../form';

export const EmperorChangeNameWnd = component('pryj1m', {
  ShowPromptInfo: pages(2),
  bgMask: mask,
  comPanel: CommonTabWindow,
  changeBtn: ButtonSmall,
  clearBtn: ButtonSmall,
  contentPrompt: text,
  editDes: input,
  desStr: text,
});
