// TopKingRankAwardPanel.
import { CloseButton, ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const TopKingRankAwardPanel = component('f3czv3', {
  bgMask: mask,
  comWindow: CommonWindow,
  closeBtn: CloseButton,
  awardList: list(ComAwardIcon),
  desStr: text,
});
