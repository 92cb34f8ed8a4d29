// Parts that several windows of UnionRes use.
import {
  BtnNext_2,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComHeroIcon,
  ComItemIcon,
  CommGreenBar,
  ComPlayerHeadIcon,
  RoundButton,
} from '../CommonRes';
import { component, field, input, list, loader, pages, text } from '../form';

export const NameEditUnionCell = component('lhku9', {
  iconTypeChange: pages(2),
  ShowPrompt: pages(2),
  editBg: field,
  dagou: RoundButton,
  dacha: RoundButton,
  nameStr: text,
  showDes: text,
  editTextStr: input,
});

export const UnionMineHeroCell = component('k1ipfj', {
  shouSuoState: pages(2),
  headIcon: ComPlayerHeadIcon,
  nextBtn: BtnNext_2,
  titleCell: CMTitleLabel,
  heroIconCell_1: ComHeroIcon,
  heroIconCell_0: ComHeroIcon,
  list: list(ComItemIcon),
  playerName: text,
  curNum: text,
  desStr: text,
});

export const JobNameUnionCell = component('9qe115', { Type: pages(4), typeNameStr: text });

export const LvLimitUnionCell = component('lhku8', {
  editBg: field,
  leftBtn: BtnNext_2,
  rightBtn: BtnNext_2,
  nameStr: text,
  editTextStr: input,
});

export const JobNameIconUnionCell = component('v7ubfv', { Type: pages(4), imgTitle: loader });

export const FightListPlayerIcon = component('ebmtn0', { ActModel: pages(2), imgLoader: loader });

export const MCCityBuffCell = component('bjlb1p6', { txtCityName: text, txtCityBuff: text, imgCity: loader });

export const MCBuffListCell = component('bjlb1p7', {
  CityType: pages(2),
  titleCell: CMTitleLabel,
  buffList: list(MCCityBuffCell),
});

export const MCAwardCell = component('mq1xdr', {
  awardType: pages(2),
  fenPeibtn: ButtonSmall,
  awIcon: ComAwardIcon,
  proBar: CommGreenBar,
  ptList: list(ComAwardIcon),
  txList: list(ComAwardIcon),
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  titleStr_0: text,
  titleStr_1: text,
  titleStr_2: text,
});
