// FightTeamReName.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, field, input, mask, pages, text } from '../form';

export const FightTeamReName = component('f9mj6p', {
  ShowPrompt: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  nameCom: field,
  btnOK: ButtonBig,
  desStr_0: text,
  txtInput: input,
  txtBaseName: text,
  desStr_1: text,
});
