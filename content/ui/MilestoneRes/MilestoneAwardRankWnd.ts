// MilestoneAwardRankWnd and the parts that only it uses.
import { ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const MilestoneAwardRankCell = component('y31cu', {
  RankIndex: pages(5),
  txtRank: text,
  list: list(ComItemIcon),
});

export const MilestoneAwardRankWnd = component('y31cv', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(MilestoneAwardRankCell),
  desStr_0: text,
});
