// DivinationChooseAwardWnd.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const DivinationChooseAwardWnd = component('v3o1y8', {
  isChoose: pages(2),
  comWindow: CommonWindow,
  loadBg: loader,
  awardCell: ComItemIcon,
  desStr: text,
  list: list(ComItemIcon),
  btn: ButtonBig,
});
