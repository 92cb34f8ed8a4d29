// KuaFuEmperorMainCell and the parts that only it uses.
import { ButtonSmall, CommGreenBar, ComRankCell, RuleButton, TabButton } from '../CommonRes';
import { button, component, group, list, loader, pages, text } from '../form';
import { JieDuanBtn, WorldBossBoxCell } from './shared';

export const KuaFuProgressCell = component('psfyue', { moveIcon: loader });

export const KuaFuFlagCell = component('psfyu1', {
  showColor: pages(2),
  showBtn: pages(2),
  loadBg: loader,
  checkBtn: ButtonSmall,
  scoreValue: text,
  serverName: text,
});

export const KuaFuRankBtn = button('ndf7uh', { btnType: pages(4), desStr: text, desStr_2: text });

export const KuaFuAwardCell = component('ndf7ug', {
  rankBtn: KuaFuRankBtn,
  progress: CommGreenBar,
  box_2: WorldBossBoxCell,
  box_1: WorldBossBoxCell,
  box_0: WorldBossBoxCell,
  curScore: text,
});

export const KuaFuEmperorMainCell = component('psfytz', {
  tabType: pages(3),
  loadBg: loader,
  btnBg: loader,
  progressBar: KuaFuProgressCell,
  leftFlagCell: KuaFuFlagCell,
  rightFlagCell: KuaFuFlagCell,
  loadTitle: loader,
  ruleBtn: RuleButton,
  tabBtn_2: TabButton,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
  tabGroup: group,
  jieDuanBtn_4: JieDuanBtn,
  jieDuanBtn_3: JieDuanBtn,
  jieDuanBtn_2: JieDuanBtn,
  jieDuanBtn_1: JieDuanBtn,
  jieDuanBtn_0: JieDuanBtn,
  curOverTimeDes: text,
  awardList: list(KuaFuAwardCell),
  goKuaFuBtn: ButtonSmall,
  deadInfoBtn: ButtonSmall,
  allRankList: list(ComRankCell),
  myRankCell: ComRankCell,
  checkAwardBtn: ButtonSmall,
  desStr: text,
  desStr_2: text,
});
