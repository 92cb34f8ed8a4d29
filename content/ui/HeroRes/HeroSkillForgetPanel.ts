// HeroSkillForgetPanel.
import { ButtonBig, ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, text } from '../form';

export const HeroSkillForgetPanel = component('s2aq2v', {
  commonPanel: CommonWindow,
  lstAwards: list(ComAwardIcon),
  btnOK: ButtonBig,
  btnCancel: ButtonBig,
  txtTitle: text,
});
