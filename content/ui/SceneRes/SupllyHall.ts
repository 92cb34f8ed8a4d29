// SupllyHall and the parts that only it uses.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import { component, list, loader } from '../form';

export const SupllyCell = component('rmjejm', {
  imgLoader: loader,
  lstItems: list(ComItemIcon),
  btnEnter: ButtonBig,
});

export const SupllyHall = component('d6pfwd', { comPanel: CommonFullScreenWnd, lstActity: list(SupllyCell) });
