// HeroKeepLookCell and the parts that only it uses.
import { ButtonSmall, CItemButton, ComAwardIcon, RuleButton } from '../CommonRes';
import { component, list, loader, movie, pages, text } from '../form';
import { HeroKeepLookIconCell } from './shared';

export const HeroKeepRealTimeInfoCell = component('jlr2rk', {
  icon_1: HeroKeepLookIconCell,
  icon_2: HeroKeepLookIconCell,
  icon_3: HeroKeepLookIconCell,
  lstAwards: list(ComAwardIcon),
  txtUName: text,
  txtAwardName: text,
});

export const HeroKeepRealTimeInfo = component('jlr2rl', {
  InfoCount: pages(2),
  info1: HeroKeepRealTimeInfoCell,
  info2: HeroKeepRealTimeInfoCell,
  txtDescInfo: text,
});

export const HeroKeepLookLine = component('jlr2rg', {
  IsComplete: pages(2),
  lightIcon: loader,
  movShow: movie,
});

export const HeroKeepLookIcons = component('jlr2rh', {
  lineT: HeroKeepLookLine,
  lineCW: HeroKeepLookLine,
  lineB: HeroKeepLookLine,
  lineL: HeroKeepLookLine,
  lineCH: HeroKeepLookLine,
  lineR: HeroKeepLookLine,
  lineTL_BR: HeroKeepLookLine,
  lineTR_BL: HeroKeepLookLine,
  iconTL: HeroKeepLookIconCell,
  iconT: HeroKeepLookIconCell,
  iconTR: HeroKeepLookIconCell,
  iconL: HeroKeepLookIconCell,
  iconC: HeroKeepLookIconCell,
  iconR: HeroKeepLookIconCell,
  iconBL: HeroKeepLookIconCell,
  iconB: HeroKeepLookIconCell,
  iconBR: HeroKeepLookIconCell,
});

export const HeroKeepLookCell = component('jlr2ri', {
  ResetType: pages(2),
  btnBg: loader,
  loadBanner: loader,
  loadTitle: loader,
  keepRealInfo: HeroKeepRealTimeInfo,
  keepCards: HeroKeepLookIcons,
  btnGet: CItemButton,
  btnOneKey: CItemButton,
  btnReset: ButtonSmall,
  freeBtn: ButtonSmall,
  btnRule: RuleButton,
  btnAwardView: ButtonSmall,
  txtTime: text,
  txtResetInfo: text,
});
