// HeroTJTypeAwardListWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComAwardIcon,
  CommonFullScreenWnd,
  ComRedDot,
  TabButton,
} from '../CommonRes';
import { area, component, group, list, loader, pages, text } from '../form';

export const HeroTJTypeAwardListCell = component('gqvrgo', {
  heroType: pages(2),
  hasAward: pages(4),
  isGet: pages(4),
  hasNumStr: text,
  lstNormal: list(ComAwardIcon),
  lstSpecial: list(ComAwardIcon),
  redDot_0: ComRedDot,
  redDot_1: ComRedDot,
  ptClick: area,
  ptGroup: group,
  gjClick: area,
  gjGroup: group,
});

export const HeroTJTypeAwardListWnd = component('wmfpgn', {
  tabType: pages(2),
  isBuy: pages(2),
  heroType: pages(2),
  comPanel: CommonFullScreenWnd,
  loadBg: loader,
  tabBtn_0: TabButton,
  tabBtn_1: TabButton,
  tabList: list(TabButton),
  buyBtn: ButtonBig,
  oneKeyBtn: ButtonSmall,
  list: list(HeroTJTypeAwardListCell),
  checkInfo: ButtonSmall,
  typeName: text,
  hasHeroStr: text,
  hasHeroNumStr: text,
  hasStarStr: text,
  hasStarNumStr: text,
  buyStr: text,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
});
