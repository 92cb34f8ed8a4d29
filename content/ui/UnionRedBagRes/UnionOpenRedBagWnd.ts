// UnionOpenRedBagWnd and the parts that only it uses.
import { CloseButton, ComPlayerHeadIcon } from '../CommonRes';
import { button, component, loader, mask, movie, text } from '../form';

export const UnionRedBagOpenBtn = button('v9zii', { playTween: movie });

export const UnionOpenRedBagWnd = component('v9zih', {
  bgMask: mask,
  loadBg: loader,
  loadBg_2: loader,
  loadIcon: loader,
  closeBtn: CloseButton,
  openBtn: UnionRedBagOpenBtn,
  headIcon: ComPlayerHeadIcon,
  desStr: text,
  playerNameStr: text,
  desStr_2: text,
  timeStr: text,
});
