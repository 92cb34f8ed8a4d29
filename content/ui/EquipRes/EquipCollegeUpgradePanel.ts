// EquipCollegeUpgradePanel.
import { ButtonBig, ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, mask, pages, text } from '../form';
import { EquipCollegeIcon } from './shared';

export const EquipCollegeUpgradePanel = component('6zi57', {
  ViewModel: pages(2),
  IsBuff: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  bar: CommGreenBar,
  btnOneKey: ButtonSmall,
  btnUpgrade: ButtonBig,
  btnOK: ButtonBig,
  iconCollege: EquipCollegeIcon,
  txtDesc: text,
  txtCurLev: text,
  txtNextLev: text,
  txtUnlock: text,
});
