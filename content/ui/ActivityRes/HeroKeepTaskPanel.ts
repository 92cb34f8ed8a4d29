// HeroKeepTaskPanel and the parts that only it uses.
import { ButtonBig, ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const HeroKeepTaskCell = component('jlr2rp', {
  Model: pages(3),
  btn: ButtonBig,
  lstReward: list(ComAwardIcon),
  txtName: text,
});

export const HeroKeepTaskPanel = component('jlr2ro', {
  bgMask: mask,
  comWindow: CommonWindow,
  btnBuy: ButtonBig,
  lstTask: list(HeroKeepTaskCell),
  iconLoader: loader,
  txtTitle: text,
  txtValue: text,
});
