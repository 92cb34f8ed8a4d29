// KMActivityCell and the parts that only it uses.
import {
  BtnCostIcon,
  ButtonBig,
  ButtonSmall,
  ComAwardIcon,
  CommGreenBar,
  ComRedDot,
  TabButton,
} from '../CommonRes';
import { area, component, group, list, loader, pages, text } from '../form';
import { KiingManualTaskCell, KMLevelIcon, SubMenuButton } from './shared';

export const KMAwardCell = component('ezclkc', {
  isGet: pages(4),
  hasAward: pages(4),
  hideDes: pages(2),
  showBg: pages(2),
  lstNormal: list(ComAwardIcon),
  redDot_0: ComRedDot,
  ptClick: area,
  ptGroup: group,
  lstSpecial: list(ComAwardIcon),
  redDot_1: ComRedDot,
  gjClick: area,
  gjGroup: group,
  txtLevel: text,
  desStr: text,
});

export const KMActivityCell = component('efa1ix', {
  PageIndex: pages(3),
  BuyModel: pages(2),
  adImage: loader,
  exchangeBtn: ButtonSmall,
  levIcon: KMLevelIcon,
  lstExp: list(KMAwardCell),
  awardCell: KMAwardCell,
  tabList: list(SubMenuButton),
  barExp: CommGreenBar,
  btnUpgrade: ButtonBig,
  btnBuy: ButtonBig,
  costBtn: BtnCostIcon,
  oneKeyBtn: ButtonSmall,
  lstTask: list(KiingManualTaskCell),
  dayTaskList: list(KiingManualTaskCell),
  timeDes: text,
  desStr_2: text,
  desStr_1: text,
  desStr_3: text,
  maxTab_0: TabButton,
  maxTab_2: TabButton,
  maxTab_1: TabButton,
});
