// ConQuerRankWnd.
import { CommonWindow, ComRankCell_3 } from '../CommonRes';
import { component, list } from '../form';

export const ConQuerRankWnd = component('hxoig8', {
  comPanel: CommonWindow,
  lstRank: list(ComRankCell_3),
});
