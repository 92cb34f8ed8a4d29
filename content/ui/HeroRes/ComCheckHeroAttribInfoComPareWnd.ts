// ComCheckHeroAttribInfoComPareWnd.
import { CloseButton, ComAttrCell_3, ComAttrCell_4, CommonWindow } from '../CommonRes';
import { component, list, text } from '../form';

export const ComCheckHeroAttribInfoComPareWnd = component('f4tgtu', {
  comPanel: CommonWindow,
  list: list(ComAttrCell_4),
  comAttrCell_3: ComAttrCell_3,
  closeBtn: CloseButton,
  desStr: text,
  nameStr_0: text,
  nameStr_1: text,
});
