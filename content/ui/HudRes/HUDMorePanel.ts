// HUDMorePanel and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { button, component, list, loader, mask, pages, text } from '../form';

export const HUDMenuIcon = button('lh7m1ma', {
  ExFlag: pages(2),
  ButtonType: pages(4),
  ShowTime: pages(2),
  RedFlagArrow: pages(2),
  imgIcon: loader,
  txtName: text,
  txtRedHotCount: text,
  txtTime: text,
});

export const HUDMoreLine = component('h8yn1rz', {
  cell_1: HUDMenuIcon,
  cell_2: HUDMenuIcon,
  cell_3: HUDMenuIcon,
  cell_4: HUDMenuIcon,
});

export const HUDMorePanel = component('ni9i1pk', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstMenu: list(HUDMoreLine),
  txtDesc: text,
});
