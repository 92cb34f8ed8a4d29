// WorldBuildCostPanel.
import { ButtonBig } from '../CommonRes';
import { component, text } from '../form';

export const WorldBuildCostPanel = component('unqrl4', {
  txtInfo_1: text,
  btnOK: ButtonBig,
  btnCancel: ButtonBig,
});
