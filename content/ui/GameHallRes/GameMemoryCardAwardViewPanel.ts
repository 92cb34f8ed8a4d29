// GameMemoryCardAwardViewPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';
import { RankBg } from './shared';

export const MemoryCardAwardViewCell = component('cpkv28', {
  StarLevel: pages(4),
  bgRank: RankBg,
  lstAwards: list(ComAwardIcon),
  desStr: text,
});

export const GameMemoryCardAwardViewPanel = component('cpkv27', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstAwards: list(MemoryCardAwardViewCell),
});
