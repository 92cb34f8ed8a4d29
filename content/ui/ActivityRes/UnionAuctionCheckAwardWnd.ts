// UnionAuctionCheckAwardWnd.
import { ComAwardLine, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const UnionAuctionCheckAwardWnd = component('stvdoc', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(ComAwardLine),
  des: text,
});
