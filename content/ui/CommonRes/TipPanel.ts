// TipPanel.
import { component, group, mask, pages, text } from '../form';
import { ButtonBig, CheckButton } from './buttons';
import { CommonWindow } from './frames';

export const TipPanel = component('cwg72', {
  Model: pages(3),
  bgMask: mask,
  commonPanel: CommonWindow,
  sureBtn: ButtonBig,
  btnYes: ButtonBig,
  btnCancel: ButtonBig,
  btnCheck: CheckButton,
  label: text,
  desStr: text,
  groupTip: group,
});
