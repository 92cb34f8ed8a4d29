// UnionRankWnd.
import { CommonFullScreenWnd, ComRankCell, TabButton } from '../CommonRes';
import { component, group, list, pages } from '../form';

export const UnionRankWnd = component('sqezko', {
  lRankTypeChange: pages(2),
  rankDetails: pages(2),
  titleBg: CommonFullScreenWnd,
  rankList: list(ComRankCell),
  lRankType3: TabButton,
  lRankType2: TabButton,
  lRankType1: TabButton,
  dType3: TabButton,
  dType2: TabButton,
  dType1: TabButton,
  selfIndex: ComRankCell,
  showSelfGroup: group,
});
