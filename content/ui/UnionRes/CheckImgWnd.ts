// CheckImgWnd.
import { ButtonBig } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const CheckImgWnd = component('s2vb1qy', {
  isShow: pages(2),
  bgMask: mask,
  loadIcon: loader,
  btn: ButtonBig,
  desStr_2: text,
  desStr: text,
});
