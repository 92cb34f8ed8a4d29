// ComEquipInfoPanel.
import { component, loader, mask, pages, text } from '../form';
import { ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { EquipAttribLine } from './rows';

export const ComEquipInfoPanel = component('gav214ypb', {
  OpenType: pages(3),
  ViewSkill: pages(3),
  IsBind: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  txtTitle1: text,
  baseAttrib_1: EquipAttribLine,
  baseAttrib_2: EquipAttribLine,
  baseAttrib_3: EquipAttribLine,
  txtTitle2: text,
  exAttrib_1: EquipAttribLine,
  exAttrib_2: EquipAttribLine,
  exAttrib_3: EquipAttribLine,
  exAttrib_4: EquipAttribLine,
  txtTitle3: text,
  txtSkillName: text,
  txtSkillDesc: text,
  txtSkillTip: text,
  btnView: ButtonSmall,
  eqIcon: loader,
  txtEName: text,
  txtBind: text,
  txtSlotLev: text,
  txtSlotQuality: text,
  txtFight: text,
  txtSlotDesc: text,
  btnEquip: ButtonSmall,
  txtMakeUser: text,
  btnSplit: ButtonSmall,
  btnGoto: ButtonSmall,
  btnLocked: ButtonSmall,
});
