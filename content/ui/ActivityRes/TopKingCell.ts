// TopKingCell and the parts that only it uses.
import { ButtonSmall, CommGreenBar, ComRankCell, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { WorldBossBoxCell } from './shared';

export const TopKingAwardCell = component('f3czv2', {
  progress: CommGreenBar,
  curScore: text,
  box_3: WorldBossBoxCell,
  box_2: WorldBossBoxCell,
  box_1: WorldBossBoxCell,
  box_0: WorldBossBoxCell,
});

export const TopKingCell = component('f3czux', {
  PageIndex: pages(2),
  loadBg: loader,
  loadTitle: loader,
  timeDes: text,
  timeDes_2: text,
  btnRule: RuleButton,
  tabBtn_0: TabButton,
  tabBtn_1: TabButton,
  tabGroup: group,
  myPower: text,
  awardCell_0: TopKingAwardCell,
  awardCell_1: TopKingAwardCell,
  awardCell_2: TopKingAwardCell,
  allRankList: list(ComRankCell),
  myRankCell: ComRankCell,
  btnBg: loader,
  checkAwardBtn: ButtonSmall,
  desStr: text,
});
