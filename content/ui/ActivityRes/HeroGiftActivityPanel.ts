// HeroGiftActivityPanel and the parts that only it uses.
import { BtnNext_2, ButtonBig, ComAwardIcon, CommonWindow, TabButton } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const HeroGiftCell = component('8khriu', { awrdIcon: ComAwardIcon, txtTitle: text, txtCount: text });

export const HeroGiftActivityPanel = component('8khrim', {
  bgMask: mask,
  comWindow: CommonWindow,
  adImage: loader,
  loadTxt: loader,
  loadDisIcon: loader,
  btnBuy: ButtonBig,
  desStr_0: text,
  desStr_1: text,
  txtMoney: text,
  txtTime: text,
  txt: text,
  txtTotal: text,
  lstAwards: list(HeroGiftCell),
  rightBtn: BtnNext_2,
  leftBtn: BtnNext_2,
  tabList: list(TabButton),
});
