// CommonItemUseExtendPanel.
import { component, group, list, mask, pages, text } from '../form';
import { CommGreenBar } from './bars';
import { CommonWindow } from './frames';
import { ItemUseCell } from './rows';

export const CommonItemUseExtendPanel = component('x4o07r', {
  WinType: pages(2),
  barExp: CommGreenBar,
  bgMask: mask,
  comPanel: CommonWindow,
  groupPanel: group,
  lstItems: list(ItemUseCell),
  txtDesc: text,
  txtLevel: text,
});
