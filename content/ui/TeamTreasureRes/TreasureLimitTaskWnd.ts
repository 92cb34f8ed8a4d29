// TreasureLimitTaskWnd.
import { ButtonSmall, CloseButton } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const TreasureLimitTaskWnd = component('s1bqa', {
  bgMask: mask,
  loadBg: loader,
  loadTimeBg: loader,
  closeBtn: CloseButton,
  miningBtn: ButtonSmall,
  timeStr: text,
  titleStr: text,
  desStr: text,
});
