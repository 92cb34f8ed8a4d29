// Parts that several windows of ActivityRes use.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComCostIcon,
  ComItemIcon,
  ComPlayerHeadIcon,
  ComRedDot,
} from '../CommonRes';
import { button, component, list, loader, movie, pages, place, text } from '../form';

export const SubMenuButton = button('efa1j2', {
  ShowRedDot: pages(2),
  titleUp: text,
  titleDown: text,
  redDot: ComRedDot,
});

export const KiingManualTaskCell = component('efa1iw', {
  State: pages(3),
  list: list(ComItemIcon),
  getBtn: ButtonBig,
  titleDes: text,
  jinduStr: text,
});

export const KMLevelIcon = component('efa1j0', { Type: pages(4), txtSpecial: text, txtNormal: text });

export const ExchangeHasAwardCell = component('tndvn4', {
  hideJump: pages(2),
  costIcon: ComCostIcon,
  jumpBtn: ButtonSmall,
  hasNum: text,
});

export const ExchangeShopListCell = component('gezqmv', {
  hideJumpBtn: pages(2),
  ShowRedDot: pages(2),
  loadBg: loader,
  loadIcon: loader,
  titleCell: CMTitleLabel,
  list: list(ExchangeHasAwardCell),
  redDot: ComRedDot,
});

export const RedBlueAwardIcon = button('atjns3', {
  State: pages(3),
  Type: pages(4),
  IsLight: pages(2),
  comEffect: place,
  awIcon: ComAwardIcon,
  comTopEffect: place,
  txtComplete: text,
  t0: movie,
});

export const HeroKeepLookIconCell = button('jlr2rf', {
  Type: pages(4),
  IsSelected: pages(2),
  loadIcon: loader,
  lightBg: loader,
  Mov: movie,
  LightMovie: movie,
});

export const WorldBossBoxCell = button('bhgfls', {
  Model: pages(3),
  BoxType: pages(5),
  iconLoader: loader,
  t0: movie,
});

export const WorldBossBattleInfoLine = component('bhgfm0', {
  IsDouble: pages(2),
  ColorModel: pages(2),
  WModel: pages(2),
  txtInfo: text,
});

export const JieDuanBtn = button('lrkyhr', {
  hideBg: pages(2),
  ShowRedDot: pages(2),
  clickState: pages(2),
  hideBg_2: pages(2),
  title_2: text,
  title_3: text,
  redDot: ComRedDot,
});

export const ZQJZAwardCell = component('nr3xht', {
  hasButton: pages(2),
  getBtn: ButtonBig,
  list: list(ComItemIcon),
  titleDes: text,
  jinduStr: text,
});

export const ZQJZRankCell = component('nr3xhv', {
  RankIndex: pages(5),
  loadBg: loader,
  userIcon: ComPlayerHeadIcon,
  txtRank: text,
  txtName: text,
  txtScore: text,
});

export const ZQJZCheckRankCell = component('nr3xi7', {
  RankIndex: pages(5),
  txtRank: text,
  list: list(ComItemIcon),
});
