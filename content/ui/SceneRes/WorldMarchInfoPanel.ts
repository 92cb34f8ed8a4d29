// WorldMarchInfoPanel and the parts that only it uses.
import { BtnNext_2, ComArmyIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, group, list, loader, mask, pages, text } from '../form';
import { MarchArmyInfo } from './shared';

export const MarchInfoCell = component('wybsxu', {
  StateType: pages(2),
  bgCom: loader,
  playerIcon: ComPlayerHeadIcon,
  txtName: text,
  txtCount: text,
  txtInfo_1: text,
  txtInfo_2: text,
  lstArms: list(ComArmyIcon),
  btnShow: BtnNext_2,
  btnHidden: BtnNext_2,
});

export const WorldMarchInfoPanel = component('qhrgcl', {
  PanelType: pages(2),
  PlayerModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  armyInfo: MarchArmyInfo,
  lstMarch: list(MarchInfoCell),
  imgLoader: loader,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtLev: text,
  txtPos: text,
  txtAmount: text,
  txtLastTime: text,
  txtUseTime: text,
  groupInfo: group,
});
