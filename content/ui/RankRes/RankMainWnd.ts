// RankMainWnd.
import { CommonFullScreenWnd, ComRankCell, TabButton } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const RankMainWnd = component('r7c20', {
  rankTypeChange: pages(2),
  titleBg: CommonFullScreenWnd,
  selfIndex: ComRankCell,
  tabList: list(TabButton),
  rankList: list(ComRankCell),
  noDateStr: text,
});
