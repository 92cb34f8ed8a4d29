// UnionTaskExAwardBuyPanel.
import { ButtonSmall, ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const UnionTaskExAwardBuyPanel = component('vmsj1qt', {
  bgMask: mask,
  comWindow: CommonWindow,
  imgBg2: loader,
  imgIcon2: loader,
  imgBg1: loader,
  imgIcon1: loader,
  btnBuy2: ButtonSmall,
  btnBuy1: ButtonSmall,
  lstAward2: list(ComAwardIcon),
  lstAward1: list(ComAwardIcon),
  txtTitle0: text,
  txtTitle1: text,
  txtTitle2: text,
});
