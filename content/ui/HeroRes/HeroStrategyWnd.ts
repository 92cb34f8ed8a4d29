// HeroStrategyWnd and the parts that only it uses.
import { CMTitleLabel, ComHeroSkillIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const HeroStrategyCell = component('j192m7', {
  titleCell_0: CMTitleLabel,
  titleCell_1: CMTitleLabel,
  desStr: text,
  skillList: list(ComHeroSkillIcon),
});

export const HeroStrategyWnd = component('y7rrhr', {
  bgMask: mask,
  comPanel: CommonWindow,
  heroStrategyCell: HeroStrategyCell,
});
