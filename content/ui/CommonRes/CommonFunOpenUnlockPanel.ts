// CommonFunOpenUnlockPanel.
import { component, list, loader, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonFunOpenUnlockCell } from './rows';

export const CommonFunOpenUnlockPanel = component('n8bqns', {
  btnOK: ButtonBig,
  imgBg: loader,
  lstFunOpen: list(CommonFunOpenUnlockCell),
  txtTip: text,
});
