// WorldRandomEventListPanel.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommonWindow, ComText } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const WorldRandomEventListPanel = component('etke1p2', {
  ViewModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  txtDesc: ComText,
  btnSearch: ButtonSmall,
  btnComplete: ButtonSmall,
  btnGo: ButtonBig,
  lstAward: list(ComAwardIcon),
  txtDescTitle: text,
  txtCount: text,
  txtAwardTitle: text,
  txtTaskTime: text,
  txtTaskTitle: text,
  txtTaskInfo: text,
  txtNone: text,
});
