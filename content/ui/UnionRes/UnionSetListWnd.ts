// UnionSetListWnd and the parts that only it uses.
import { ComRedDot } from '../CommonRes';
import { button, component, list, loader, mask, pages } from '../form';

export const UnionSetBtn = button('kljg1e', { btnType: pages(4), loadImg: loader, redDot: ComRedDot });

export const UnionSetListWnd = component('fr4e18', {
  posType: pages(2),
  sprMask: mask,
  list: list(UnionSetBtn),
});
