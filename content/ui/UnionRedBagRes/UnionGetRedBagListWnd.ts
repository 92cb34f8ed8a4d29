// UnionGetRedBagListWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CloseButton, ComPlayerHeadIcon, ComRedDot } from '../CommonRes';
import { button, component, list, loader, mask, pages, text } from '../form';

export const UnionGetRedBagCell_2 = component('ps1a11', {
  btnState: pages(3),
  loadIcon: loader,
  playerName: text,
  nameStr: text,
  useBtn: ButtonBig,
  headIcon: ComPlayerHeadIcon,
  timeStr: text,
});

export const RedBagTabButton = button('ps1ax', {
  ShowRedDot: pages(2),
  titleUp: text,
  titleDown: text,
  redDot: ComRedDot,
});

export const UnionGetRedBagListWnd = component('ps1av', {
  tabType: pages(2),
  bgMask: mask,
  loadBg: loader,
  list: list(UnionGetRedBagCell_2),
  closeBtn: CloseButton,
  systemTabBtn: RedBagTabButton,
  unionTabBtn: RedBagTabButton,
  doDataStr: text,
  desStr: text,
  jumpVip: ButtonSmall,
});
