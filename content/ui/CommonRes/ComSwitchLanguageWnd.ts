// ComSwitchLanguageWnd.
import { component, list, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComLanguageCell } from './rows';

export const ComSwitchLanguageWnd = component('g38d33', {
  cancelBtn: ButtonBig,
  comWindow: CommonWindow,
  curLabel: text,
  list: list(ComLanguageCell),
  sureBtn: ButtonBig,
});
