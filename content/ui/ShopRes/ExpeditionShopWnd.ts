// ExpeditionShopWnd.
import { ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const ExpeditionShopWnd = component('ffmo83', {
  comPanel: CommonFullScreenWnd,
  loadIcon: loader,
  hasResValue: text,
  list: list(ComItemIcon),
  timeDes: text,
});
