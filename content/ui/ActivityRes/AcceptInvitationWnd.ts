// AcceptInvitationWnd.
import { ButtonBig, CMTitleLabel, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, input, list, mask, pages, text } from '../form';

export const AcceptInvitationWnd = component('p5evpn', {
  ShowPromptTitle: pages(2),
  isBinding: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  btn: ButtonBig,
  desCell_0: CMTitleLabel,
  desCell_1: CMTitleLabel,
  desCell_2: CMTitleLabel,
  list: list(ComItemIcon),
  desStr_1: text,
  editTitle: input,
  desStr_0: text,
  desStr_2: text,
  desStr_3: text,
});
