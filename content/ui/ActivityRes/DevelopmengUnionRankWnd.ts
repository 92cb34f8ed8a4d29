// What the places of alliances win in their contest.
import { CommonWindow, DialogTabButton } from '../CommonRes';
import { component, dialog, list, listPanel } from '../form';
import { ZQJZCheckRankCell } from './shared';

/**
 * Shows one list of places inside a dialog 900 high. The tab list stays in the tree, but hidden
 * and 1 by 1, so that it takes no room.
 */
export const DevelopmengUnionRankWnd = component(
  'nu0dbv',
  {
    comWindow: CommonWindow,
    tabList: list(DialogTabButton),
    list: list(ZQJZCheckRankCell),
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow },
      listPanel(m.list, {}, m.tabList({ layout: 'row', top: 0, left: 0, w: 1, h: 1, hidden: true })),
    ),
);
