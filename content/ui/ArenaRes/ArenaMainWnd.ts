// ArenaMainWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon, RoundButton, RuleButton } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const ArenaRankCell = component('r6hlj', {
  desStr: text,
  challengeBtn: ButtonSmall,
  playerLv: text,
  playerName: text,
  playerCell: ComPlayerHeadIcon,
  powerStr: text,
});

export const ArenaMainWnd = component('y6nu6', {
  comWindow: CommonWindow,
  addBtn: RoundButton,
  ruleBtn: RuleButton,
  rankBtn: ButtonSmall,
  exchangeBtn: ButtonSmall,
  recordBtn: ButtonSmall,
  buZhenBtn: ButtonSmall,
  changeBtn: ButtonSmall,
  list: list(ArenaRankCell),
  loadIcon: loader,
  hasResValue: text,
  rankStr: text,
  desStr: text,
  hasChangeNum: text,
  timeStr: text,
});
