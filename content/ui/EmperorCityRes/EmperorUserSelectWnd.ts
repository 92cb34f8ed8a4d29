// EmperorUserSelectWnd.
import { ButtonBig, ButtonSmall, CommonWindow, EmperorPlayerIcon } from '../CommonRes';
import { component, input, list, pages, text } from '../form';

export const EmperorUserSelectWnd = component('mnzg0u', {
  ShowPromptInfo: pages(2),
  btn: ButtonBig,
  comPanel: CommonWindow,
  desStr: text,
  editTxt: input,
  list: list(EmperorPlayerIcon),
  searchBtn: ButtonSmall,
});
