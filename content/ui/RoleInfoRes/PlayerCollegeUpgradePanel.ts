// PlayerCollegeUpgradePanel.
import { ButtonBig, ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, mask, pages, text } from '../form';
import { PlayerCollegeIcon } from './shared';

export const PlayerCollegeUpgradePanel = component('ho4o2g', {
  ViewModel: pages(2),
  IsPlayerSkill: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  bar: CommGreenBar,
  btnOneKey: ButtonSmall,
  btnUpgrade: ButtonBig,
  btnOK: ButtonBig,
  iconCollege: PlayerCollegeIcon,
  txtDesc: text,
  txtCurLev: text,
  txtNextLev: text,
  txtUnlock: text,
});
