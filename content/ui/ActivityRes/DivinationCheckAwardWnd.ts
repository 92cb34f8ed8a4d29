// What the places in the oracle's ranking win.
import { CommonWindow, ComRankCell_3 } from '../CommonRes';
import { component, dialog, list, listPanel } from '../form';

export const DivinationCheckAwardWnd = component(
  'pomz9h',
  { comPanel: CommonWindow, lstAwards: list(ComRankCell_3) },
  (m) => dialog({ w: 740, h: 900, frame: m.comPanel }, listPanel(m.lstAwards, { selection: 'none' })),
);
