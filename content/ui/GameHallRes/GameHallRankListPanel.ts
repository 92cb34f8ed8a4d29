// GameHallRankListPanel and the parts that only it uses.
import { ButtonSmall, ComAwardIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';
import { RankBg } from './shared';

export const RankCell = component('cpkv1s', {
  IsSelf: pages(2),
  bgRank: RankBg,
  playerIcon: ComPlayerHeadIcon,
  txtUserName: text,
  txtScore: text,
});

export const GameHallRankListPanel = component('cpkv1r', {
  bgMask: mask,
  comPanel: CommonWindow,
  btnMore: ButtonSmall,
  lstAwards: list(ComAwardIcon),
  lstRank: list(RankCell),
  comSelf: RankCell,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
});
