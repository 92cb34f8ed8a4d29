// GameMagicBallAwardViewPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages } from '../form';
import { RankBg } from './shared';

export const MagicBallAwardViewCell = component('cpkv1w', {
  Level: pages(4),
  bgRank: RankBg,
  lstAwards: list(ComAwardIcon),
  imgLoader: loader,
});

export const GameMagicBallAwardViewPanel = component('cpkv26', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstAwards: list(MagicBallAwardViewCell),
});
