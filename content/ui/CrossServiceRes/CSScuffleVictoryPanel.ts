// CSScuffleVictoryPanel and the parts that only it uses.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const ScuffleVictoryPlayerIcon = component('q73315', {
  playerIcon: ComPlayerHeadIcon,
  bgLoader: loader,
});

export const ScuffleVictoryPlayerInfo = component('q73316', {
  playerIcon: ScuffleVictoryPlayerIcon,
  txtServerName: text,
  txtPlayerName: text,
  txtScore: text,
});

export const CSScuffleVictoryPanel = component('q733v', {
  bgMask: mask,
  bgTitle: loader,
  imgTitle: loader,
  bgSit: loader,
  playerInfo_1: ScuffleVictoryPlayerInfo,
  playerInfo_2: ScuffleVictoryPlayerInfo,
  playerInfo_3: ScuffleVictoryPlayerInfo,
  btnExit: ButtonSmall,
  txtExit: text,
});
