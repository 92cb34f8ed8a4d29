// What the places of a contest win.
import { CommonWindow } from '../CommonRes';
import { component, dialog, list, listPanel, mask } from '../form';
import { ZQJZCheckRankCell } from './shared';

/**
 * Shows one list in a window of 742 by 960. The list keeps no selection, since its rows are there
 * to be read.
 */
export const PowerRankCheckAwardWnd = component(
  'frhwnf',
  { bgMask: mask, comWindow: CommonWindow, list: list(ZQJZCheckRankCell) },
  (m) =>
    dialog(
      { w: 742, h: 960, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.list, { selection: 'none' }),
    ),
);
