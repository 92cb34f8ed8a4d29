// GodBeastSelectPanel.
import { component, list, loader, place, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { GodBeastAttribLine, GodBeastSelectCell } from './rows';

export const GodBeastSelectPanel = component('ehnp4y', {
  btnOK: ButtonBig,
  comPanel: CommonWindow,
  comSpace: place,
  desStr: text,
  imgName: loader,
  lstAttrib: list(GodBeastAttribLine),
  lstGodBeast: list(GodBeastSelectCell),
  txtName: text,
});
