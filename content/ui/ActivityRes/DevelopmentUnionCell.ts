// DevelopmentUnionCell.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { ZQJZAwardCell } from './shared';

export const DevelopmentUnionCell = component('v0hw6x', {
  tabType: pages(2),
  loadBg: loader,
  loadIcon: loader,
  ruleBtn: RuleButton,
  overTimeDes: text,
  tabBtn_0: TabButton,
  tabBtn_1: TabButton,
  awardList: list(ZQJZAwardCell),
  allRankList: list(ComRankCell_2),
  myRankCell: ComRankCell_2,
  checkAwardBtn: ButtonSmall,
  desStr: text,
});
