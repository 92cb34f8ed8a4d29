// CaptureArmyInfoPanel.
import { ButtonBig, ButtonSmall, CommonWindow } from '../CommonRes';
import { component, mask, pages } from '../form';
import { MarchArmyInfo } from './shared';

export const CaptureArmyInfoPanel = component('snbwob', {
  ActModel: pages(3),
  bgMask: mask,
  comPanel: CommonWindow,
  armyInfo: MarchArmyInfo,
  btnBattle: ButtonBig,
  btnCancel: ButtonBig,
  btnChange: ButtonSmall,
  btnReturn: ButtonSmall,
});
