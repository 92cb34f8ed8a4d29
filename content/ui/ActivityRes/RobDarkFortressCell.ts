// RobDarkFortressCell.
import { RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { ZQJZAwardCell } from './shared';

export const RobDarkFortressCell = component('mw7tpx', {
  tabType: pages(2),
  loadBg: loader,
  loadIcon: loader,
  ruleBtn: RuleButton,
  overTimeDes: text,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
  tabGroup: group,
  awardList: list(ZQJZAwardCell),
  myPower: text,
});
