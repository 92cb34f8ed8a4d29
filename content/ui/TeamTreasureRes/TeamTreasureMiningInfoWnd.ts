// TeamTreasureMiningInfoWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
} from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { TeamTreasureMaxBtn } from './shared';

export const TeamTreasureMiningInfoCell = component('hvlq16', {
  shouSuoState: pages(2),
  headIcon: ComPlayerHeadIcon,
  btn: ButtonBig,
  playerName: text,
  curNum: text,
  miningJinDuStr: text,
  joinBtn: ButtonSmall,
  desStr_2: text,
  list: list(ComItemIcon),
  desStr: text,
});

export const TeamTreasureMiningInfoWnd = component('hvlq10', {
  comWindow: CommonFullScreenWnd,
  loadBg: loader,
  loadIcon: loader,
  list: list(TeamTreasureMiningInfoCell),
  desStr: text,
  boxBtn: TeamTreasureMaxBtn,
  jinduStr: text,
  hasTimeStr: text,
  saveArmsStr: text,
  desStr_2: text,
  progressbar: CommGreenBar,
});
