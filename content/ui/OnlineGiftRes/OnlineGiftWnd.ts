// OnlineGiftWnd and the parts that only it uses.
import { ButtonSmall, CloseButton, ComItemIcon, ComRedDot } from '../CommonRes';
import { component, list, loader, mask, pages, place, text } from '../form';

export const OnlineAwardCell = component('s2vt4', {
  isGet: pages(4),
  showRed: pages(2),
  itemIcon: ComItemIcon,
  loadArmature: place,
  redDot: ComRedDot,
  itemName: text,
});

export const OnlineGiftLine = component('avg913', {
  cell_1: OnlineAwardCell,
  cell_2: OnlineAwardCell,
  cell_3: OnlineAwardCell,
  cell_4: OnlineAwardCell,
});

export const OnlineGiftWnd = component('f2da0', {
  bgMask: mask,
  onlineBtn: ButtonSmall,
  loadBg: loader,
  list: list(OnlineGiftLine),
  closeBtn: CloseButton,
});
