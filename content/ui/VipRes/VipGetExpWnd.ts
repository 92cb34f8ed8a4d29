// VipGetExpWnd and the parts that only it uses.
import { component, loader, mask, movie, text } from '../form';

export const VipGetExpCell = component('ulfvy1y', {
  loadBg: loader,
  loadIcon: loader,
  expIcon: loader,
  expIcon_2: loader,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  curExp: text,
  loginDay: text,
  nextExp: text,
});

export const VipGetExpWnd = component('7v24y1p', {
  sprMask: mask,
  vipGetCell: VipGetExpCell,
  playMove: movie,
});
