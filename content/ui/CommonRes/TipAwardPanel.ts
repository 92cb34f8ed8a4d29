// TipAwardPanel.
import { component, list, mask } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComAwardLine } from './rows';

export const TipAwardPanel = component('n9on3c', {
  bgMask: mask,
  commonPanel: CommonWindow,
  btnOK: ButtonBig,
  lstAwards: list(ComAwardLine),
});
