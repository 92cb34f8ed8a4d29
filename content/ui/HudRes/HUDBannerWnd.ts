// HUDBannerWnd and the parts that only it uses.
import { button, component, pages, text } from '../form';

export const BtnCost = button('t3d4r', { CostType: pages(8) });

export const HUDBannerWnd = component('lh7m1lv', {
  ShowInfo: pages(3),
  ShowServerTime: pages(2),
  btnMetal: BtnCost,
  btnWood: BtnCost,
  btnFood: BtnCost,
  btnMoney: BtnCost,
  btnEMoney: BtnCost,
  txtLog: text,
});
