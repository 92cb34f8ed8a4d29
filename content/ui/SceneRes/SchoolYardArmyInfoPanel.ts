// SchoolYardArmyInfoPanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, place, text } from '../form';

export const SchoolYardArmyInfoPanel = component('k6di70', {
  comPanel: CommonWindow,
  comArmy: place,
  txtCost: text,
  txtFight: text,
  txtCurAttrib1: text,
  txtCurAttrib2: text,
  txtCurAttrib3: text,
  txtCurAttrib4: text,
  txtCurAttrib5: text,
  txtCurAttrib6: text,
  btnOK: ButtonBig,
});
