// DivinationRankWnd.
import { ButtonSmall, CommonWindow, ComRankCell_2 } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const DivinationRankWnd = component('e3yasu', {
  bgMask: mask,
  comPanel: CommonWindow,
  myRankCell: ComRankCell_2,
  lstRank: list(ComRankCell_2),
  checkBtn: ButtonSmall,
  noDataStr: text,
});
