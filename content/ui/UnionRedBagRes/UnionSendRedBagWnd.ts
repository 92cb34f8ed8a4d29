// UnionSendRedBagWnd.
import { ButtonBig, CloseButton } from '../CommonRes';
import { component, input, loader, mask, pages, text } from '../form';

export const UnionSendRedBagWnd = component('v9zie', {
  ShowPrompt: pages(2),
  bgMask: mask,
  loadBg: loader,
  loadIcon: loader,
  closeBtn: CloseButton,
  sendBtn: ButtonBig,
  desStr_3: text,
  desStr_4: text,
  sendPrompt: text,
  sendDesStr: input,
  desStr: text,
  desStr_2: text,
  getValueStr: text,
});
