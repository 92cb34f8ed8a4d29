// CSScuffleArmyLiboaryPanel and the parts that only it uses.
import { ComArmyIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const ScuffleArmyInfo = component('jxebm', {
  armyIcon: ComArmyIcon,
  txtFree: text,
  txtHospital: text,
  txtWork: text,
  txtArmyName: text,
});

export const ScuffleArmyGroup = component('jxebo', {
  bgArmy: loader,
  lstArms: list(ScuffleArmyInfo),
  txtArmyName: text,
});

export const ScuffleArmyList = component('jxebn', {
  infoType0: ScuffleArmyGroup,
  infoType1: ScuffleArmyGroup,
  infoType2: ScuffleArmyGroup,
});

export const CSScuffleArmyLiboaryPanel = component('jxebl', {
  bgMask: mask,
  comWindow: CommonWindow,
  armyInfo: ScuffleArmyList,
  txtTotal: text,
  txtFree: text,
  txtHospital: text,
  txtWork: text,
});
