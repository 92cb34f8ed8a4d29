// UnionGiftWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComCostIcon,
  ComDesCell,
  CommGreenBar,
  CommonFullScreenWnd,
  RuleButton,
  TabButton,
} from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const UnionGiftCell = component('vb1u1v', {
  giftType: pages(2),
  getBtn: ButtonBig,
  iconStr: loader,
  giftNameStr: text,
  timeStr: text,
  desStr: text,
  desStr_1: text,
});

export const UnionGiftWnd = component('rq7e1q', {
  tabType: pages(2),
  checkIcon: pages(2),
  comWindow: CommonFullScreenWnd,
  loadBg: loader,
  lvProgressBar: CommGreenBar,
  puTongTabBtn: TabButton,
  xiYouTabBtn: TabButton,
  curLvStr: text,
  list: list(UnionGiftCell),
  oneKeyBtn: ButtonSmall,
  refreshTimeStr: text,
  giftNumStr: text,
  boxIcon: loader,
  getNumStr: text,
  ruleBtn: RuleButton,
  costIcon: ComCostIcon,
  costValue: text,
  sprMask: mask,
  checkDesIR: ComDesCell,
});
