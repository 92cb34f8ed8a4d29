// HeroKeepAwardViewPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';
import { HeroKeepLookIconCell } from './shared';

export const HeroKeepAwardCell = component('jlr2rn', {
  ViewModel: pages(2),
  icon_3: HeroKeepLookIconCell,
  icon_2: HeroKeepLookIconCell,
  icon_1: HeroKeepLookIconCell,
  lstAwards: list(ComAwardIcon),
  txtTitle: text,
});

export const HeroKeepAwardViewPanel = component('jlr2rm', {
  bgMask: mask,
  comWindow: CommonWindow,
  topLoader: loader,
  lstRank: list(HeroKeepAwardCell),
  iconT2: HeroKeepLookIconCell,
  iconT3: HeroKeepLookIconCell,
  iconT1: HeroKeepLookIconCell,
  lstAwards: list(ComAwardIcon),
  txtTitle: text,
});
