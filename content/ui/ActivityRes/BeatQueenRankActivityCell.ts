// BeatQueenRankActivityCell.
import { ButtonSmall, ComRankCell, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { ZQJZAwardCell } from './shared';

export const BeatQueenRankActivityCell = component('wdbktm', {
  tabType: pages(3),
  loadBg: loader,
  loadIcon: loader,
  btnBg: loader,
  ruleBtn: RuleButton,
  tabBtn_2: TabButton,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
  tabGroup: group,
  awardList: list(ZQJZAwardCell),
  checkAwardBtn: ButtonSmall,
  myPower: text,
  allRankList: list(ComRankCell),
  myRankCell: ComRankCell_2,
  desStr: text,
  overTimeDes: text,
});
