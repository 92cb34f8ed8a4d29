// TodayFunListPanel and the parts that only it uses.
import { ButtonBig, CloseButton, ComAwardIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const BtnOpenDay = component('fjdsm1', {
  Model: pages(3),
  LoginDay: pages(2),
  WeekDay: pages(2),
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  txtDay: text,
});

export const FunListCell = component('brn4hr', {
  Type: pages(4),
  HideJump: pages(2),
  imgLoader: loader,
  txtDesc: text,
  lstAwards: list(ComAwardIcon),
  btnGo: ButtonBig,
});

export const TodayFunListPanel = component('xvinp5', {
  IsNone: pages(2),
  adLoader: loader,
  titleLoader: loader,
  imgNone: loader,
  btnClose: CloseButton,
  lstDay: list(BtnOpenDay),
  lstFun: list(FunListCell),
});
