// KMBuyLevelPanel and the parts that only it uses.
import { BtnCostIcon_2, ComCostIcon, CommonWindow, NumSlider, RoundButton } from '../CommonRes';
import { area, component, list, loader, mask, pages, text } from '../form';
import { KMLevelIcon } from './shared';

export const KMGroupSlider = component('q7wakt', {
  ShowTitle: pages(2),
  btnAdd: RoundButton,
  btnDel: RoundButton,
  slider: NumSlider,
  txtValue: text,
});

export const KMBuyLevelCell = component('b7gkkp', {
  IsSelected: pages(2),
  desStr: text,
  txtDesc: text,
  clickGroup: area,
  comGroupBar: KMGroupSlider,
});

export const KMBuyLevelPanel = component('ezclkd', {
  hideZheKou: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  adImage: loader,
  iconCurrent: KMLevelIcon,
  iconNext: KMLevelIcon,
  list: list(KMBuyLevelCell),
  btnBuy: BtnCostIcon_2,
  desStr: text,
  txtTotal: text,
  txt: text,
  costCell: ComCostIcon,
});
