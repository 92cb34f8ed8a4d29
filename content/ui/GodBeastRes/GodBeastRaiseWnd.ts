// GodBeastRaiseWnd and the parts that only it uses.
import { BtnNext_2, ButtonBig, ComItemIcon, CommGreenBar, CommonFullScreenWnd } from '../CommonRes';
import { button, component, list, loader, pages, place, text } from '../form';
import { AttribLine, GodBeastSkillIcon } from './shared';

export const BtnUseItem = button('hrzq1', { btnBg: loader, iconItem: ComItemIcon, txtCount: text });

export const GodBeastRaiseWnd = component('glmw1d', {
  Model: pages(3),
  HeroType: pages(4),
  IsView: pages(2),
  NormalModel: pages(2),
  comPanel: CommonFullScreenWnd,
  comEffBottom: place,
  imgHero: loader,
  comEffTop: place,
  btnNextPage: BtnNext_2,
  btnPrevPage: BtnNext_2,
  imgName: loader,
  imgType: loader,
  lstAttrib: list(AttribLine),
  skillIcon: GodBeastSkillIcon,
  iconFreeItem: ComItemIcon,
  btnFree: ButtonBig,
  btnOnce: BtnUseItem,
  btnTen: BtnUseItem,
  expBar: CommGreenBar,
  txtLevel: text,
  txtFight: text,
  txtTipDesc: text,
  txtFreeDesc: text,
  txtItemCount: text,
  txtLastTime: text,
  txtNormalCount: text,
  desStr_0: text,
  desStr_1: text,
});
