// TipItemPanel.
import { component, group, list, mask, pages, text } from '../form';
import { ButtonBig, CheckButton } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';

export const TipItemPanel = component('iuxf24', {
  Model: pages(3),
  bgMask: mask,
  commonPanel: CommonWindow,
  btnCancel: ButtonBig,
  btnOK: ButtonBig,
  btnCheck: CheckButton,
  lstItems: list(ComItemIcon),
  label: text,
  desStr: text,
  groupTip: group,
});
