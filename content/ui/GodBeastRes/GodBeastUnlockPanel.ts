// GodBeastUnlockPanel.
import { ButtonSmall, CMTitleLabel, ComCostIcon, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { AttribLine, ExpProgressBar, GodBeastSkillIcon } from './shared';

export const GodBeastUnlockPanel = component('kd9qq', {
  ViewType: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  titleCell: CMTitleLabel,
  lstAttrib: list(AttribLine),
  skillIcon: GodBeastSkillIcon,
  costIcon: ComCostIcon,
  timeBar: ExpProgressBar,
  groupAttrib: group,
  groupFree: group,
  groupFast: group,
  groupTime: group,
  txtUnlockDesc1: text,
  txtUnlockDesc2: text,
  txtCost: text,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  desStr_5: text,
  btnFast: EMoneyButton,
  btnUnlock: ButtonSmall,
});
