// PlayerTalentRenamePanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, field, input, mask, pages, text } from '../form';

export const PlayerTalentRenamePanel = component('r0szeu', {
  ShowPrompt: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  nameCom: field,
  btnOK: ButtonBig,
  txtPrompt: text,
  txtInput: input,
});
