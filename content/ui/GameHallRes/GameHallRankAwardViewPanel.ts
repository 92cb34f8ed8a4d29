// GameHallRankAwardViewPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';
import { RankBg } from './shared';

export const RankAwardCell = component('cpkv1t', { bgRank: RankBg, lstAwards: list(ComAwardIcon) });

export const GameHallRankAwardViewPanel = component('cpkv1u', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstRank: list(RankAwardCell),
  desStr: text,
});
