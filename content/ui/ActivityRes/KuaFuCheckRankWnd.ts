// KuaFuCheckRankWnd.
import { CloseButton, CommonWindow, ComRankCell_4, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { ZQJZCheckRankCell } from './shared';

export const KuaFuCheckRankWnd = component('rcjtui', {
  tabType: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  myRankCell: ComRankCell_4,
  closeBtn: CloseButton,
  btnType_1: TabButton,
  btnType_0: TabButton,
  tabGroup: group,
  list: list(ZQJZCheckRankCell),
  awardList: list(ComRankCell_4),
  desStr: text,
});
