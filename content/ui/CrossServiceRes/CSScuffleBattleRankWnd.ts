// CSScuffleBattleRankWnd.
import { CommonWindow, ComRankCell } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const CSScuffleBattleRankWnd = component('c3red', {
  NoData: pages(2),
  comPanel: CommonWindow,
  lstRank: list(ComRankCell),
  selfInfo: ComRankCell,
  noDateStr: text,
});
