// ShareYuYueWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const ShareAwardCell = component('qao63', { list: list(ComItemIcon), des: text, getBtn: ButtonBig });

export const ShareYuYueWnd = component('qao62', {
  bgMask: mask,
  comWindow: CommonWindow,
  awardList: list(ShareAwardCell),
  shareBtn: ButtonSmall,
});
