// ActivityMainWnd.
import { CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, list } from '../form';

export const ActivityMainWnd = component('ng48w9', {
  comWindow: CommonFullScreenWnd,
  tabList: list(TabButton),
});
