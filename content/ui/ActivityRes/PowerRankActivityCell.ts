// PowerRankActivityCell.
import { ButtonSmall, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { ZQJZAwardCell, ZQJZRankCell } from './shared';

export const PowerRankActivityCell = component('frhwna', {
  tabType: pages(2),
  loadBg: loader,
  loadIcon: loader,
  btnBg: loader,
  ruleBtn: RuleButton,
  overTimeDes: text,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
  tabGroup: group,
  awardList: list(ZQJZAwardCell),
  checkAwardBtn: ButtonSmall,
  myPower: text,
  allRankList: list(ZQJZRankCell),
  myRankCell: ZQJZRankCell,
});
