// HUDMorePanel and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { button, component, list, mask, pages, text } from '../form';

export const BtnActExtend = button('ni9i1pt', {
  ShowRedDot: pages(2),
  ButtonType: pages(4),
  IsDisabled: pages(2),
});

export const HUDMoreLine = component('h8yn1rz', {
  cell_1: BtnActExtend,
  cell_2: BtnActExtend,
  cell_3: BtnActExtend,
  cell_4: BtnActExtend,
});

export const HUDMorePanel = component('ni9i1pk', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstMenu: list(HUDMoreLine),
  txtDesc: text,
});
