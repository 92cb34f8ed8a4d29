// Everything that goes on for a while, a tab for each. Code lays their pages over the sheet.
import { CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, FILL, GAP, list, pages, SCREEN, stack, text } from '../form';

export const ActivityMainWnd = component(
  'ng48w9',
  { State: pages('page', 'nothing'), comWindow: CommonFullScreenWnd, tabList: list(TabButton) },
  (m) =>
    stack(
      SCREEN,
      m.comWindow(FILL),
      text({
        style: 'body',
        lines: 3,
        at: 'center',
        left: 90,
        right: 90,
        top: 560,
        h: 120,
        text: '@window.notLoaded',
        show: m.State('nothing'),
      }),
      m.tabList({ layout: 'row', gap: GAP.tight, left: 28, right: 28, top: 124, h: 72 }),
    ),
);
