// UnionKuangCell.
import { ButtonSmall } from '../CommonRes';
import { area, component, loader, pages, text } from '../form';

/**
 * Binds the named parts of a row, a time among them, and passes no layout function.
 */
export const UnionKuangCell = component('n8laff', {
  openState: pages(2),
  loadIcon: loader,
  clickLoad: area,
  desStr_0: text,
  typeNameStr: text,
  desStr_1: text,
  timeStr: text,
  openBtn: ButtonSmall,
  posStr: text,
});
