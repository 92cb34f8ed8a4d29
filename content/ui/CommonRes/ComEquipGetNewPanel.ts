// ComEquipGetNewPanel.
import { component, loader, mask, movie, pages, place, text } from '../form';
import { ButtonBig } from './buttons';
import { ComItemIcon } from './itemIcons';
import { EquipAttribLine } from './rows';

export const ComEquipGetNewPanel = component('csum14ypg', {
  HasSkill: pages(3),
  maskObj: mask,
  btnOK: ButtonBig,
  loadArmature: place,
  titleIcon: loader,
  itemIcon: ComItemIcon,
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
  txtSkillTip: text,
  txtPValue: text,
  txtFight: text,
  playTeXiao: movie,
});
