// RoleArmyInfoPanel and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, mask, place, text } from '../form';

export const ComSubArmyInfo = component('hdc1f7', {
  comSpace: place,
  txtTotal: text,
  txtFree: text,
  txtBuildng: text,
  txtHospital: text,
  txtWork: text,
});

export const RoleArmyInfoPanel = component('hdc1f6', {
  bgMask: mask,
  comPanel: CommonWindow,
  armyType0: ComSubArmyInfo,
  armyType1: ComSubArmyInfo,
  armyType2: ComSubArmyInfo,
  txtInfo_1: text,
  txtTotal: text,
  txtFree: text,
  txtBuildng: text,
  txtHospital: text,
  txtWork: text,
  txtInfo_2: text,
});
