// MiningExplainWnd and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const ChanceCell = component('ukwe6', {
  IndexType: pages(2),
  cellBg: loader,
  nameLabel: text,
  numLabel: text,
});

export const MiningExplainWnd = component('ukwe5', {
  bgMask: mask,
  titleBg: CommonWindow,
  numList: list(ChanceCell),
});
