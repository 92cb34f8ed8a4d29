// ComEquipAppraisalSuccessPanel.
import { component, movie, place, text } from '../form';
import { ButtonBig } from './buttons';
import { ComItemIcon } from './itemIcons';

export const ComEquipAppraisalSuccessPanel = component('mbbviv', {
  btnOK: ButtonBig,
  itemIcon: ComItemIcon,
  loadArmature: place,
  txtSkillDesc: text,
  txtSkillName: text,
  txtTitle: text,
  playTeXiao: movie,
});
