// HeroAttribDescPanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, text } from '../form';

export const HeroAttribDescPanel = component('ydvxhu', {
  comPanel: CommonWindow,
  txtAttrib1: text,
  txtAttrib2: text,
  txtAttrib3: text,
  txtAttrib4: text,
  txtDesc1: text,
  txtDesc2: text,
  txtDesc3: text,
  txtDesc4: text,
  btnOK: ButtonBig,
});
