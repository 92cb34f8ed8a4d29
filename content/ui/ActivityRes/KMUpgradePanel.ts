// KMUpgradePanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const KMUpgradePanel = component('efa1iy', {
  bgMask: mask,
  comWindow: CommonWindow,
  adImage: loader,
  desStr: text,
  txtInfo: text,
  buyBtn: ButtonBig,
});
