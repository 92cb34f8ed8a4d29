// WxOneKeyQunCell.
import { BtnNext_2, ButtonBig, ComAwardIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const WxOneKeyQunCell = component('y7esom', {
  chooseIndex: pages(2),
  loadBg: loader,
  btn: ButtonBig,
  rightBtn: BtnNext_2,
  leftBtn: BtnNext_2,
  loadBg2: loader,
  chooseCell_0: loader,
  chooseCell_1: loader,
  chooseCell_2: loader,
  awardList: list(ComAwardIcon),
  desStr: text,
});
