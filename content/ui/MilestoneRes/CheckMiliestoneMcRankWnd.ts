// CheckMiliestoneMcRankWnd.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const CheckMiliestoneMcRankWnd = component('z54snl', {
  bgMask: mask,
  comWindow: CommonWindow,
  txList: list(ComAwardIcon),
  desStr_0: text,
  noDataDes: text,
});
