// HeroSkillSplitOneKeyPanel.
import { ButtonBig, CheckButton, CommonWindow } from '../CommonRes';
import { component, mask, text } from '../form';

export const HeroSkillSplitOneKeyPanel = component('ru6p2p', {
  bgMask: mask,
  commonPanel: CommonWindow,
  btnOK: ButtonBig,
  btnCancel: ButtonBig,
  btnCheck: CheckButton,
  desStr_0: text,
  desStr_1: text,
});
