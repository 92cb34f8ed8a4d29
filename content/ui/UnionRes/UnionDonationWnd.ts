// UnionDonationWnd.
import { ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const UnionDonationWnd = component('ipys2b', {
  bgMask: mask,
  comWindow: CommonWindow,
  donationBtn: ButtonSmall,
  donationBtn_2: ButtonSmall,
  loadExpIcon: loader,
  loadBuildIcon: loader,
  loadExpIcon_1: loader,
  desStr_0: text,
  lvStr: text,
  getValue: text,
  numStr: text,
  areaStr: text,
  probar: CommGreenBar,
});
