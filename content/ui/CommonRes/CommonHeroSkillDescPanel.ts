// CommonHeroSkillDescPanel.
import { component, mask } from '../form';
import { CommonHeroSkillDescCell } from './rows';

export const CommonHeroSkillDescPanel = component('crdc3y', {
  skillTipCell: CommonHeroSkillDescCell,
  sprMask: mask,
});
