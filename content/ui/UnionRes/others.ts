// Parts of UnionRes that no window names.
import { button, component, pages } from '../form';

export const UnionBaseBtn = button('teggi', { btnType: pages(4) });

export const ComHot = component('pnykj6', { Type: pages(4) });

export const BtnArrow = button('txz6lc', { Arrow: pages(4) });
