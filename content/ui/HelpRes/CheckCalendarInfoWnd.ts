// CheckCalendarInfoWnd.
import { ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, text } from '../form';

export const CheckCalendarInfoWnd = component('nhi2sa', {
  comWindow: CommonWindow,
  nameStr: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  list: list(ComItemIcon),
});
