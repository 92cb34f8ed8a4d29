// RedBluePayPanel.
import { ButtonBig, CloseButton, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const RedBluePayPanel = component('atjns6', {
  bgMask: mask,
  bgLoader: loader,
  imgBox: loader,
  imgTitle: loader,
  txtDesc: text,
  lstAwards: list(ComAwardIcon),
  btnBuy: ButtonBig,
  btnClose: CloseButton,
});
