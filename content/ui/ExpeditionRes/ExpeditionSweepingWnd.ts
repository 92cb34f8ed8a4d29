// ExpeditionSweepingWnd.
import { ButtonSmall, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const ExpeditionSweepingWnd = component('u15814', {
  costType: pages(2),
  isShare: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  costBtn: EMoneyButton,
  freeBtn: ButtonSmall,
  loadBg: loader,
  desStr_2: text,
  timeDesStr: text,
  hasNumStr: text,
  shareBtn: ButtonSmall,
});
