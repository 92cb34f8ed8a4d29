// UnionMailWnd.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, input, mask, pages, text } from '../form';

export const UnionMailWnd = component('ftts1w', {
  ShowPromptTitle: pages(2),
  ShowPromptInfo: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  sendBtn: ButtonBig,
  desStr_0: text,
  desStr_1: text,
  titlePrompt: text,
  editTitle: input,
  contentPrompt: text,
  editContent: input,
  desStr_2: text,
});
