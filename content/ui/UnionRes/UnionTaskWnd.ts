// UnionTaskWnd and the parts that only it uses.
import { ButtonBig, ComAwardIcon, ComItemIcon, CommonWindow, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const UnionTaskCell = component('vmsj1ph', {
  State: pages(3),
  list: list(ComItemIcon),
  btnGo: ButtonBig,
  btnGetAward: ButtonBig,
  titleDes: text,
  desStr: text,
});

export const UnionTaskExAwardCell = component('vmsj1qj', {
  EndModel: pages(2),
  IsComplete: pages(2),
  IsLocked: pages(2),
  lstLeftAward: list(ComAwardIcon),
  lstRightAward: list(ComAwardIcon),
  barBg: loader,
  barTop: loader,
  txtScore: text,
});

export const UnionTaskExAwardObject = component('vmsj1q3', {
  imgTitle: loader,
  imgIcon: loader,
  lstAward: list(UnionTaskExAwardCell),
  imgLeftTitle: loader,
  imgRightTitle: loader,
  maxAward: UnionTaskExAwardCell,
  btnGetAward: ButtonBig,
  btnBuy: ButtonBig,
  txtRightTitle: text,
  txtLeftTitle: text,
  txtPoint: text,
  txtLastTime: text,
});

export const UnionTaskWnd = component('vmsj1pg', {
  PageIndex: pages(3),
  comPanel: CommonWindow,
  lstTask: list(UnionTaskCell),
  exAward: UnionTaskExAwardObject,
  lstMenu: list(TabButton),
});
