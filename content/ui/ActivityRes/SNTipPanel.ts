// SNTipPanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, group, mask, pages, text } from '../form';

export const SNTipPanel = component('qnh8ik', {
  BtnModel: pages(4),
  bgMask: mask,
  commonPanel: CommonWindow,
  btnYes_2: ButtonBig,
  btnCancel: ButtonBig,
  btnYes: ButtonBig,
  label: text,
  groupTip: group,
});
