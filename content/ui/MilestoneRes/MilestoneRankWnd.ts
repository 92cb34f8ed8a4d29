// MilestoneRankWnd and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon, ComUnionIcon } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const MilestoneRankCell = component('gmp2f', {
  RankIndex: pages(5),
  RankType: pages(2),
  gangImgLoader: ComUnionIcon,
  userIcon: ComPlayerHeadIcon,
  txtRank: text,
  txtName: text,
  txtScore: text,
});

export const MilestoneRankWnd = component('gmp2n', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(MilestoneRankCell),
  desStr_0: text,
});
