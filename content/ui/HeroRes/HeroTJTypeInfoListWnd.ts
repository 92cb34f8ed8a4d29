// HeroTJTypeInfoListWnd and the parts that only it uses.
import { ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const HeroTJListLine = component('kt8f2mk', {
  heroIcon1: ComHeroIcon,
  heroIcon2: ComHeroIcon,
  heroIcon3: ComHeroIcon,
  heroIcon4: ComHeroIcon,
});

export const HeroTJTypeInfoListWnd = component('wmfpgm', {
  bgMask: mask,
  comPanel: CommonWindow,
  list: list(HeroTJListLine),
  hasHeroNumStr: text,
  hasStarNumStr: text,
  noDateStr: text,
});
