// YuYueMainWnd.
import { ButtonBig, ButtonSmall, CloseButton, ComAwardIcon } from '../CommonRes';
import { component, group, list, loader, mask, pages, text } from '../form';

export const YuYueMainWnd = component('zbnq5', {
  isYuYue: pages(2),
  sprMask: mask,
  loadBg: loader,
  awardList: list(ComAwardIcon),
  getBtn: ButtonBig,
  yuYueNum: text,
  noYuYueBtn: ButtonSmall,
  getCodeBtn: ButtonSmall,
  yuYueBtn: ButtonSmall,
  desStr_1: text,
  desStr_2: text,
  curNum: text,
  curCode: text,
  yuYueGroup: group,
  closeBtn: CloseButton,
});
