// Everything that goes on for a while, a tab for each. Code lays their pages over the sheet.
import { CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, fullScreen, list } from '../form';

export const ActivityMainWnd = component(
  'ng48w9',
  { comWindow: CommonFullScreenWnd, tabList: list(TabButton) },
  ({ comWindow, tabList }) => fullScreen(comWindow, tabList({ layout: 'row', gap: 6, h: 70 })),
);
