// UnionCangKuCell.
import { ButtonSmall } from '../CommonRes';
import { area, component, loader, pages, text } from '../form';

/**
 * Binds the named parts of a row, with a state of two pages; it passes no layout function.
 */
export const UnionCangKuCell = component('k1ipfn', {
  openState: pages(2),
  loadIcon: loader,
  clickLoad: area,
  desStr_0: text,
  typeNameStr: text,
  openBtn: ButtonSmall,
  desStr_1: text,
  posStr: text,
});
