// BuildInfoPanel.
import { ComCostIcon, CommonWindow } from '../CommonRes';
import { component, group, loader, mask, pages, place, text } from '../form';

export const BuildInfoPanel = component('gc918q', {
  BuildType: pages(2),
  IsMax: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  imgLoader: loader,
  iconCost: ComCostIcon,
  comArmy: place,
  txtCost: text,
  txtTitle_1: text,
  txtTitle_2: text,
  txtTitle_3: text,
  txtArmyName: text,
  txtCurAttrib1: text,
  txtCurAttrib2: text,
  txtCurAttrib3: text,
  txtCurAttrib4: text,
  txtCurAttrib5: text,
  groupCurrent: group,
  txtNextArmyName: text,
  txtNextAttrib1: text,
  txtNextAttrib2: text,
  txtNextAttrib3: text,
  txtNextAttrib4: text,
  txtNextAttrib5: text,
  txtName: text,
  txtDesc: text,
  txtNextDesc: text,
  txtNext: text,
});
