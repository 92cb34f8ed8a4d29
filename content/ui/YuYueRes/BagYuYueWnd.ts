// BagYuYueWnd.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const BagYuYueWnd = component('qao64', {
  bgMask: mask,
  comWindow: CommonWindow,
  awardList: list(ComAwardIcon),
  noDes: text,
});
