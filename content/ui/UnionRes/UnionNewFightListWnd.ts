// UnionNewFightListWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, mask, pages, place, text } from '../form';
import { FightListPlayerIcon } from './shared';

export const UnionNewFightListCell = component('iqm8mf', {
  AtkModel: pages(2),
  RightType: pages(2),
  LeftType: pages(2),
  BuildSize: pages(5),
  ShowTopDesc: pages(2),
  ShowBottomDesc: pages(2),
  bgMask: mask,
  comMonster: place,
  leftPlayerIcon: ComPlayerHeadIcon,
  rightPlayerIcon: ComPlayerHeadIcon,
  leftPos: text,
  rightPos: text,
  leftBuildImgLoader: loader,
  rightBuildImgLoader: loader,
  rightName: text,
  leftName: text,
  buildPos: text,
  viewMonster: place,
  buildBigImage: loader,
  lstTop: list(FightListPlayerIcon),
  lstBottom: list(FightListPlayerIcon),
  txtBuildName: text,
  txtTopUser: text,
  txtBottomUser: text,
  txtTopDesc: text,
  txtBottomDesc: text,
  txtLastTime: text,
});

export const UnionNewFightListWnd = component('iqm8m6', {
  comWindow: CommonWindow,
  btnRecord: ButtonSmall,
  lstInfo: list(UnionNewFightListCell),
});
