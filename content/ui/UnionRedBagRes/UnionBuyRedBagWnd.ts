// UnionBuyRedBagWnd and the parts that only it uses.
import { ButtonBig, CloseButton, EMoneyButton, RuleButton } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const UnionBuyRedBagCell = component('cbj8d', {
  hasNum: pages(2),
  loadIcon: loader,
  costBtn: EMoneyButton,
  useBtn: ButtonBig,
  hasNumStr: text,
  nameStr: text,
  desStr: text,
  getValueStr: text,
});

export const UnionBuyRedBagWnd = component('cbj85', {
  bgMask: mask,
  loadBg: loader,
  list: list(UnionBuyRedBagCell),
  closeBtn: CloseButton,
  ruleBtn: RuleButton,
  desStr: text,
});
