// HelpWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonWindow, ComText } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const HelpCell = component('en03ta', {
  IsLocked: pages(2),
  imgLoader: loader,
  comText: ComText,
  txtDesc: text,
  txtTimes: text,
  btnJump: ButtonSmall,
});

export const HelpWnd = component('to8bdz', {
  uiType: pages(2),
  comPanel: CommonWindow,
  desStr: text,
  desStr_2: text,
  lstCells: list(HelpCell),
  cancelBtn: ButtonBig,
  goFightBtn: ButtonSmall,
});
