// CheckVersionTipPanel and the parts that only it uses.
import { button, component, mask, pages, text } from '../form';

export const VersionPanel = component('muo3ie');

export const VersionButton = button('z5rlhr');

export const CheckVersionTipPanel = component('r1jpyy', {
  Model: pages(3),
  bgMask: mask,
  commonPanel: VersionPanel,
  label: text,
  btnYes: VersionButton,
  sureBtn: VersionButton,
  btnCancel: VersionButton,
});
