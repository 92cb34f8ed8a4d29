// TeamTaskCheckAwardWnd.
import { ButtonSmall, ComDesCell, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const TeamTaskCheckAwardWnd = component('sqqnnn', {
  checkIcon: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(ComItemIcon),
  jiaChengStr: text,
  tipBtn: ButtonSmall,
  tipBgMask: mask,
  checkDesIR: ComDesCell,
});
