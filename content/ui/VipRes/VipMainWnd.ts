// VipMainWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  CommonFullScreenWnd,
  ComRedDot,
} from '../CommonRes';
import { button, component, list, loader, pages, text } from '../form';

export const vipCell = component('fs76k', { hideType: pages(2), nameLabel: text });

export const vipDayGetBtn = button('7v24y1o', { ShowRedDot: pages(2), redDot: ComRedDot });

export const vipGiftCell = component('11q5y1d', {
  giftType: pages(2),
  buyBtn: ButtonBig,
  iconCheck: loader,
  shiJiaIcon: loader,
  xianJiaIcon: loader,
  vipLv: text,
  desStr: text,
  shiJiaValue: text,
  xianJiaValue: text,
  desStr_2: text,
});

export const VipMainWnd = component('fs760', {
  titleBg: CommonFullScreenWnd,
  loadTopBg: loader,
  loadBg: loader,
  loadBg_2: loader,
  vipList: list(vipCell),
  vipProgress: CommGreenBar,
  vipIcon: loader,
  vipShopBtn: ButtonSmall,
  rechargeBtn: ButtonSmall,
  giftList: list(vipGiftCell),
  rightIcon: BtnNext_2,
  leftIcon: BtnNext_2,
  hitLabel1: text,
  hitLabel2: text,
  titleLabel: text,
  desStr: text,
  desStr_2: text,
  dayGetBtn: vipDayGetBtn,
});
