// EquipSelectFactorPanel.
import { ButtonBig, ButtonSmall, CheckButton, CommonWindow } from '../CommonRes';
import { component, mask, pages, text } from '../form';

export const EquipSelectFactorPanel = component('lr8cj', {
  Model: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  btnQuality1: CheckButton,
  btnQuality2: CheckButton,
  btnQuality3: CheckButton,
  btnQuality4: CheckButton,
  btnArmyType1: CheckButton,
  btnArmyType2: CheckButton,
  btnArmyType3: CheckButton,
  btnOK: ButtonBig,
  btnClear: ButtonSmall,
  txtTitle1: text,
  txtTitle2: text,
});
