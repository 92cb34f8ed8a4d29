// The team that a player gathers before the game opens.
import { ComItemIcon, CommonWindow, TeamTaskHeadNameCell } from '../CommonRes';
import { component, dialog, list, listPanel, loader, mask, strip, text } from '../form';

/**
 * Stacks a centred row of team heads, a two-line text and the list of team rewards in the common
 * window's frame, taller than its sister windows to fit all three. The reward cell is declared
 * first because the window's list refers to it while the module loads.
 */
export const TeamAwardCell = component('qao61', { list: list(ComItemIcon), loadIcon: loader }, (m) =>
  strip({ w: 560, h: 140, picture: m.loadIcon({ w: 96, h: 96 }) }, m.list({ h: 110, gap: 8, layout: 'row' })),
);

export const TeamYuYueWnd = component(
  'qao60',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    str: text,
    awardList: list(TeamAwardCell),
    headList: list(TeamTaskHeadNameCell),
  },
  (m) =>
    dialog(
      { h: 1010, frame: m.comWindow, behind: m.bgMask, gap: 16 },
      m.headList({ h: 170, gap: 0, layout: 'row', rowsAt: 'center' }),
      m.str({ lines: 2, at: 'center', middle: true }),
      listPanel(m.awardList, { gap: 10 }),
    ),
);
