// LoadingWnd and the parts that only it uses.
import { bar, component, loader, mask, text } from '../form';

export const LoadingBar = bar('xjbata');

export const LoadingWnd = component('op375', {
  bgMask: mask,
  bgLoader: loader,
  imgFirst: loader,
  comBar: LoadingBar,
  txtDesc: text,
});
