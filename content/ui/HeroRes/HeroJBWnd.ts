// HeroJBWnd and the parts that only it uses.
import { CMTitleLabel, ComHeroIconSmall, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, list, text } from '../form';

export const HeroJBCell = component('tan0wk', {
  titleCell: CMTitleLabel,
  heroList: list(ComHeroIconSmall),
  desStr: text,
});

export const HeroJBWnd = component('q8759w', {
  comPanel: CommonFullScreenWnd,
  tabList: list(TabButton),
  list: list(HeroJBCell),
  getNumStr: text,
});
