// GodBeastBuildPanel.
import { BtnNext_2, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const GodBeastBuildPanel = component('hrzq0', {
  bgMask: mask,
  comPanel: CommonWindow,
  imgBg: loader,
  btnLeft: BtnNext_2,
  btnRight: BtnNext_2,
  txtLeftName: text,
  txtRightName: text,
  txtLeftAmount: text,
  txtRightAmount: text,
});
