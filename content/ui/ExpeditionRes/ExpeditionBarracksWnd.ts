// ExpeditionBarracksWnd.
import { ButtonBig, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const ExpeditionBarracksWnd = component('noz035', {
  bgMask: mask,
  comWindow: CommonWindow,
  useBtn: ButtonBig,
  progressBar: CommGreenBar,
  hasNumNameStr: text,
  hasNumStr: text,
  jinduStr: text,
  loadBg: loader,
  loadIcon: loader,
  timeStr: text,
});
