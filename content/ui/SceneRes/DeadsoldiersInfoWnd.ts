// DeadsoldiersInfoWnd.
import { ButtonBig, ButtonSmall, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, list, loader, text } from '../form';
import { SchoolYardNewCell } from './shared';

export const DeadsoldiersInfoWnd = component('d2li6c', {
  comPanel: CommonWindow,
  loadBg: loader,
  list: list(SchoolYardNewCell),
  helpNumStr: text,
  restoreNumStr: text,
  helpBtn: ButtonSmall,
  sureBtn: ButtonBig,
  costBtn: EMoneyButton,
});
