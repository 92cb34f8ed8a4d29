// MCTaskRankPanel and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const MCTaskRankCell = component('df18np', {
  bgRank: ComRankBg,
  playerIcon: ComPlayerHeadIcon,
  txtUserName: text,
  txtScore: text,
});

export const MCTaskRankPanel = component('df18no', {
  bgMask: mask,
  comWindow: CommonWindow,
  lstRank: list(MCTaskRankCell),
  selfInfo: MCTaskRankCell,
});
