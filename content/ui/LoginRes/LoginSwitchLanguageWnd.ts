// LoginSwitchLanguageWnd and the parts that only it uses.
import { component, list, pages, text } from '../form';
import { ButtonBig, CommonWindow } from './shared';

export const LoginLanguageCell = component('cd5xad', {
  isChoose: pages(2),
  IsCurrent: pages(2),
  nameStr: text,
});

export const LoginSwitchLanguageWnd = component('x7rx50', {
  comWindow: CommonWindow,
  list: list(LoginLanguageCell),
  curLabel: text,
  cancelBtn: ButtonBig,
  sureBtn: ButtonBig,
});
