// ConQuerRankWnd.
import { ZQJZCheckRankCell } from '../ActivityRes/shared';
import { CommonWindow } from '../CommonRes';
import { component, list } from '../form';

export const ConQuerRankWnd = component('hxoig8', {
  comPanel: CommonWindow,
  lstRank: list(ZQJZCheckRankCell),
});
