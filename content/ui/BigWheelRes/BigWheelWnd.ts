// BigWheelWnd and the parts that only it uses.
import { ButtonSmall, CloseButton, ComItemIcon, CommGreenBar, ComRedDot, RuleButton } from '../CommonRes';
import { button, component, list, loader, mask, movie, pages, place, text } from '../form';

export const BigWheelTabBtnCell = button('ezbj14ys2', {
  ShowRedDot: pages(2),
  desStr_2: text,
  desStr_1: text,
  redDot: ComRedDot,
});

export const BigWheelBoxCell = component('l3we14yrn', {
  getState: pages(4),
  loadBox: loader,
  desStr: text,
  t0: movie,
});

export const BigWheelItemCell = component('l3we1n', {
  isChoose: pages(2),
  itemBg: pages(2),
  showArmture: pages(2),
  loadAnimature: place,
  itemCell: ComItemIcon,
  loadIcon: loader,
});

export const BigWheelItemGroupCell = component('l3we14yrp', {
  item_0: BigWheelItemCell,
  item_1: BigWheelItemCell,
  item_2: BigWheelItemCell,
  item_3: BigWheelItemCell,
  item_4: BigWheelItemCell,
  item_5: BigWheelItemCell,
  item_6: BigWheelItemCell,
  item_7: BigWheelItemCell,
  item_8: BigWheelItemCell,
  item_9: BigWheelItemCell,
  item_10: BigWheelItemCell,
  item_11: BigWheelItemCell,
});

export const BigWheelWnd = component('yee814yrm', {
  bgMask: mask,
  loadMaxBg: loader,
  loadDesIcon: loader,
  loadTitle: loader,
  loadMinBg: loader,
  ruleBtn: RuleButton,
  progressBar: CommGreenBar,
  itemGroupCell: BigWheelItemGroupCell,
  btnOne: ButtonSmall,
  btnOneKey: ButtonSmall,
  closeBtn: CloseButton,
  boxCell_3: BigWheelBoxCell,
  boxCell_2: BigWheelBoxCell,
  boxCell_1: BigWheelBoxCell,
  boxCell_0: BigWheelBoxCell,
  tabList: list(BigWheelTabBtnCell),
  timeDes: text,
  timeDes_2: text,
  desStr_2: text,
});
