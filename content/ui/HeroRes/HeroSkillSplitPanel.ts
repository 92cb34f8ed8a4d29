// HeroSkillSplitPanel.
import { ButtonBig, ComItemIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, mask, text } from '../form';
import { HeroSkillListCell } from './shared';

export const HeroSkillSplitPanel = component('8zl72u', {
  bgMask: mask,
  commonPanel: CommonWindow,
  btnOK: ButtonBig,
  btnCancel: ButtonBig,
  comBar: CommGreenBar,
  itemIcon: ComItemIcon,
  skillIcon: HeroSkillListCell,
  desStr: text,
});
