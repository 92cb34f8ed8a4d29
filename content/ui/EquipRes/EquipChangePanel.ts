// EquipChangePanel and the parts that only it uses.
import { ButtonSmall, ComAwardLine, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { EquipAttribSmallLine } from './shared';

export const EquipFullInfoObject = component('lhvs48', {
  BgModel: pages(2),
  SkillModel: pages(2),
  baseAttrib_1: EquipAttribSmallLine,
  baseAttrib_2: EquipAttribSmallLine,
  baseAttrib_3: EquipAttribSmallLine,
  exAttrib_1: EquipAttribSmallLine,
  exAttrib_2: EquipAttribSmallLine,
  exAttrib_3: EquipAttribSmallLine,
  exAttrib_4: EquipAttribSmallLine,
  itemIcon: ComItemIcon,
  txtFight: text,
  txtEName: text,
  txtSlotLev: text,
  txtSlotQuality: text,
  txtTitle1: text,
  txtTitle2: text,
  txtTitle3: text,
  txtSkillName: text,
  txtSkillDesc: text,
  txtSkillTip: text,
});

export const EquipChangePanel = component('6zi5h', {
  IsNone: pages(2),
  comWindow: CommonWindow,
  bgLoader: loader,
  leftInfo: EquipFullInfoObject,
  rightInfo: EquipFullInfoObject,
  btnChange: ButtonSmall,
  lstEquip: list(ComAwardLine),
  txtTitle: text,
  txtTip: text,
  groupStone: group,
});
