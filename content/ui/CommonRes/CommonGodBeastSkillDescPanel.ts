// CommonGodBeastSkillDescPanel.
import { component, mask } from '../form';
import { CommonGodBeastSkillDescInfo } from './rows';

export const CommonGodBeastSkillDescPanel = component('a5bq16', {
  bgMask: mask,
  skillTipCell: CommonGodBeastSkillDescInfo,
});
