// EquipSkillUpgradeWnd.
import { ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { EquipMateInfo } from './shared';

export const EquipSkillUpgradeWnd = component('lhvs49', {
  OpenModel: pages(2),
  ActModel: pages(2),
  IsNone: pages(2),
  comWindow: CommonWindow,
  bgLoader: loader,
  bgExLoader: loader,
  mCostPointInfo: EquipMateInfo,
  txtTitle: text,
  txtEquipCollegeAdd: text,
  btnListClose: ButtonSmall,
  txtEquipTitle: text,
  txtEquipTip: text,
  lstEquip: list(ComItemIcon),
  groupStone: group,
  btnEQSelected: ButtonSmall,
  btnWork: ButtonSmall,
  iconCurrent: ComItemIcon,
  txtTitle1: text,
  txtSkillName: text,
  txtSkillDesc: text,
  iconNew: ComItemIcon,
  btnDelete: ButtonSmall,
  btnView: ButtonSmall,
  txtTitle2: text,
  txtSkillNameNew: text,
  txtSkillDescNew: text,
  txtTipNew: text,
  txtSkillViewTip: text,
});
