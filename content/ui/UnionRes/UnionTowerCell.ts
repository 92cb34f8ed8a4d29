// UnionTowerCell.
import { ButtonSmall } from '../CommonRes';
import { area, component, loader, pages, text } from '../form';

/**
 * Declares the members of a tower row by name and kind, without a layout function.
 */
export const UnionTowerCell = component('xm7bgv', {
  openState: pages(2),
  loadIcon: loader,
  clickLoad: area,
  desStr_0: text,
  typeNameStr: text,
  openBtn: ButtonSmall,
  desStr_1: text,
  posStr: text,
});
