// SendInvitationWnd.
import { ButtonBig, ButtonSmall, CMTitleLabel, CommonWindow } from '../CommonRes';
import { component, mask, pages, text } from '../form';

export const SendInvitationWnd = component('p5evpt', {
  minGame: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  copyBtn: ButtonSmall,
  btn: ButtonBig,
  desCell_0: CMTitleLabel,
  desCell_1: CMTitleLabel,
  desStr_0: text,
  desStr_1: text,
});
