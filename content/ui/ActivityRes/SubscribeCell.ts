// SubscribeCell.
import { ButtonBig, ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';

export const SubscribeCell = component('u9suoe', {
  cellType: pages(2),
  loadBg: loader,
  loadTitle: loader,
  timeStr: text,
  desStr: text,
  copyStr: text,
  itemCell_0: ComAwardIcon,
  itemCell_4: ComAwardIcon,
  itemCell_3: ComAwardIcon,
  itemCell_2: ComAwardIcon,
  itemCell_1: ComAwardIcon,
  getBtn: ButtonBig,
  copyBtn: ButtonSmall,
});
