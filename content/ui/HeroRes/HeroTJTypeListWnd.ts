// HeroTJTypeListWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const HeroTJTypeListCell = component('wmfpgl', {
  loadBg: loader,
  checkAwardBtn: ButtonSmall,
  checkInfo: ButtonSmall,
  hasHeroNumStr: text,
  hasStarNumStr: text,
  isBuyIcon: loader,
});

export const HeroTJTypeListWnd = component('wmfpgk', {
  comPanel: CommonFullScreenWnd,
  list: list(HeroTJTypeListCell),
  getNumStr: text,
});
