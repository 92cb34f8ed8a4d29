// EquipCollegeWnd and the parts that only it uses.
import { ButtonSmall, CommGreenBar, CommonWindow, RuleButton } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { EquipCollegeIcon } from './shared';

export const EquipCollegeCell = component('6zi52', {
  ShowSkill: pages(2),
  LineModel: pages(2),
  collegeIcon: EquipCollegeIcon,
});

export const EquipRateInfoObject = component('gckg4c', {
  Quality: pages(7),
  MaxArmy: pages(2),
  txtTitle: text,
  txtPercent: text,
  txtArmyType1: text,
  txtArmyType2: text,
  txtArmyType3: text,
  barArmyType1: CommGreenBar,
  barArmyType2: CommGreenBar,
  barArmyType3: CommGreenBar,
  txtPercent1: text,
  txtPercent2: text,
  txtPercent3: text,
});

export const EquipCollegeList = component('9tzt2o', {
  lstColleges: list(EquipCollegeCell),
  infoQuality1: EquipRateInfoObject,
  infoQuality2: EquipRateInfoObject,
  infoQuality3: EquipRateInfoObject,
  infoQuality4: EquipRateInfoObject,
});

export const EquipCollegeWnd = component('6zi51', {
  comWindow: CommonWindow,
  lstCollege: list(EquipCollegeList),
  btnReset: ButtonSmall,
  btnRule: RuleButton,
  txtTitle: text,
});
