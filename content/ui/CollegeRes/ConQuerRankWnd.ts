// ConQuerRankWnd: what each tier of conquest brings.
import { CommonWindow, ComRankCell_3 } from '../CommonRes';
import { component, dialog, list, listPanel } from '../form';

export const ConQuerRankWnd = component(
  'hxoig8',
  { comPanel: CommonWindow, lstRank: list(ComRankCell_3) },
  (m) => dialog({ h: 900, frame: m.comPanel }, listPanel(m.lstRank)),
);
