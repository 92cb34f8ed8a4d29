// UnionShopWnd and the parts that only it uses.
import { BtnCostIcon_2, ButtonSmall, ComCostIcon, ComItemIcon, CommonWindow, TabButton } from '../CommonRes';
import { button, component, group, list, mask, pages, text } from '../form';

export const UnionShopCell = button('od5er', {
  CostType: pages(8),
  ShowMaxNum: pages(2),
  ShowLimit: pages(2),
  SellType: pages(2),
  itemIcon: ComItemIcon,
  noCostBtn: ButtonSmall,
  costBtn: BtnCostIcon_2,
  hitLabel1: text,
  hitLabel2: text,
  disGroup: group,
  numLabel: text,
  itemNameLabel: text,
  hitlabel3: text,
  itemLimit: text,
  txtComplete: text,
});

export const UnionShopWnd = component('sqezkq', {
  PageIndex: pages(2),
  IsNone: pages(2),
  bgMask: mask,
  titleBg: CommonWindow,
  costIcon: ComCostIcon,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupTab: group,
  itemList: list(UnionShopCell),
  numLabel: text,
  hitLabel: text,
  timeLabel: text,
  txtNextRefreshTime: text,
});
