// SuperMainCell.
import { ComAwardIcon, RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const SuperMainCell = component('f3czut', {
  loadBg: loader,
  loadIcon: loader,
  ruleBtn: RuleButton,
  awardList: list(ComAwardIcon),
  desStr: text,
  overTimeDes: text,
  tabList: list(TabButton),
});
