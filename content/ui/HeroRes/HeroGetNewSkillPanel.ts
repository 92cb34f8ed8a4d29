// HeroGetNewSkillPanel and the parts that only it uses.
import { ButtonBig } from '../CommonRes';
import { component, list, text } from '../form';
import { HeroSkillListCell } from './shared';

export const HeroGetNewSkillCell = component('k561i3', { skillIcon: HeroSkillListCell, txtDesc: text });

export const HeroGetNewSkillPanel = component('s20ycw', {
  lstSkills: list(HeroGetNewSkillCell),
  btnOK: ButtonBig,
});
