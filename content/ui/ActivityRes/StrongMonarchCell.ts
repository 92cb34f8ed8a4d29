// StrongMonarchCell and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { JieDuanBtn, ZQJZAwardCell, ZQJZRankCell } from './shared';

export const JieDuanListCell = component('nr3xhx', { list: list(ZQJZRankCell), titleCell: CMTitleLabel });

export const JieDuanOneRankCell = component('nr3xi4', {
  hideBg: pages(2),
  colorType: pages(2),
  desStr_0: text,
  desStr_1: text,
});

export const JieDuanRankCell = component('nr3xhz', {
  rankCell_5: JieDuanOneRankCell,
  rankCell_4: JieDuanOneRankCell,
  rankCell_3: JieDuanOneRankCell,
  rankCell_2: JieDuanOneRankCell,
  rankCell_1: JieDuanOneRankCell,
  rankCell_0: JieDuanOneRankCell,
});

export const StrongMonarchCell = component('lrkyhj', {
  tabType: pages(3),
  loadBg: loader,
  btnBg: loader,
  timeStr: text,
  overTimeDes: text,
  tabBtn_2: TabButton,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
  tabGroup: group,
  jieDuanBtn_0: JieDuanBtn,
  jieDuanBtn_1: JieDuanBtn,
  jieDuanBtn_2: JieDuanBtn,
  jieDuanBtn_3: JieDuanBtn,
  jieDuanBtn_4: JieDuanBtn,
  awardList: list(ZQJZAwardCell),
  scoreBtn: ButtonSmall,
  myJiFeng: text,
  allRankList: list(ZQJZRankCell),
  myRankCell: ZQJZRankCell,
  jieDuanList: list(JieDuanListCell),
  jieDuanRankCell: JieDuanRankCell,
  checkAwardBtn: ButtonSmall,
  desStr: text,
  ruleBtn: RuleButton,
  desBg: loader,
  curOverTimeDes: text,
});
