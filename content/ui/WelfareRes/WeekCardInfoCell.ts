// WeekCardInfoCell.
import { ButtonBig, ComItemIcon, ComRedDot } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { WeekDesCell } from './shared';

export const WeekCardInfoCell = component('jxws12', {
  ShowRedDot: pages(2),
  loadIcon: loader,
  loadName: loader,
  loadDesBg: loader,
  loadValue: loader,
  buyBtn: ButtonBig,
  redDot: ComRedDot,
  costCell_0: ComItemIcon,
  costCell_1: ComItemIcon,
  costCell_2: ComItemIcon,
  list: list(WeekDesCell),
  allValueDes: text,
  allValue: text,
  firstValue: text,
  firstValueDes: text,
  dayValue: text,
  dayValueDes: text,
  desStr: text,
});
