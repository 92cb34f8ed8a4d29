// FirstRechargeWnd and the parts that only it uses.
import { CloseButton, ComAwardIcon, ComItemIcon, ComRedDot } from '../CommonRes';
import { area, button, component, list, loader, mask, pages, text } from '../form';

export const FirstTopUpItemCell_2 = component('bltv1r', { getState: pages(4), itemCell: ComItemIcon });

export const BtnBuy = button('qz8h1h', { isGrayed: pages(2), desStr: text });

export const BtnPage = button('uf9k10', {
  IsGift: pages(2),
  ShowRedDot: pages(2),
  loadIcon: loader,
  redDot: ComRedDot,
});

export const ComFirstRecharge = component('uf9k11', {
  ButtonType: pages(4),
  PageIndex: pages(3),
  TipColor: pages(2),
  showLimitGift: pages(2),
  bgLoader: loader,
  noClick: area,
  imgHero: loader,
  loadIcon: loader,
  btnPage1: BtnPage,
  btnPage2: BtnPage,
  btnPage3: BtnPage,
  loadBg: loader,
  loadDes: loader,
  btnClose: CloseButton,
  btnPay: BtnBuy,
  btnGet: BtnBuy,
  lstAwards: list(FirstTopUpItemCell_2),
  lstExAwards: list(ComAwardIcon),
  txtDesc: text,
  txtExtendDesc: text,
  txtDel: text,
  txtDesc_2: text,
  desStr: text,
});

export const FirstRechargeWnd = component('u9rph', { bgMask: mask, comInfo: ComFirstRecharge });
