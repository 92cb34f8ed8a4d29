// UnionGetRedBagWnd and the parts that only it uses.
import { CloseButton, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const UnionGetRedBagCell = component('v9zio', {
  isMaxMoney: pages(2),
  nameStr: text,
  timeStr: text,
  getValueStr: text,
  headIcon: ComPlayerHeadIcon,
});

export const UnionGetRedBagWnd = component('v9zim', {
  myGet: pages(2),
  bgMask: mask,
  loadBg: loader,
  loadBg_2: loader,
  closeBtn: CloseButton,
  headIcon: ComPlayerHeadIcon,
  desStr: text,
  playerNameStr: text,
  desStr_3: text,
  desStr_4: text,
  list: list(UnionGetRedBagCell),
  desStr_2: text,
  getValueStr: text,
});
