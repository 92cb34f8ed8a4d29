// WorldBossDamageRankPanel and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const WorldBossDamageRankCell = component('loromu', {
  ShowRankText: pages(2),
  bgRank: ComRankBg,
  playerIcon: ComPlayerHeadIcon,
  txtRank: text,
  txtUserName: text,
  txtScore: text,
});

export const WorldBossDamageRankPanel = component('lv8smp', {
  bgMask: mask,
  comWindow: CommonWindow,
  lstRank: list(WorldBossDamageRankCell),
  selfInfo: WorldBossDamageRankCell,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
});
