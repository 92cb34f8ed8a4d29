// A contest of servers for the throne: its stages, both sides, and who is first among players and alliances.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Goal, scoreGoals, scoreOf } from '#data/activities/goals';
import { allianceRanks, playerRanks, type Ranking } from '#data/activities/ranks';
import { type StageNow, stageNow } from '#data/activities/stages';
import { ZQWZData } from '#data/activities/ZQWZData';
import { AwardStatu } from '#protocol/index';
import { e } from '#types/events';
import type { UI_JieDuanBtn, UI_KuaFuEmperorMainCell, UI_KuaFuFlagCell } from '#ui/bindings/ActivityRes';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { EventPage, type Frame } from '../EventPage';
import { RankList } from '../parts/ranks';
import { KuaFuAwardCell } from './KuaFuAwardCell';

const PICTURE = 'kuaFuEmperorBg_1_png';
const STAGE_ENDS = 52008;
/** Boxes. */
const IN_ROW = 3;
const SIDES = 'activity.servers.sides';

/** Pages of `tabType`. */
const enum Tab {
  Goals = 0,
  Players = 1,
  Alliances = 2,
}

/** Pages of a stage's `clickState`. */
const enum Stage {
  Coming = 0,
  Now = 1,
  Over = 2,
}

export interface Side {
  serverName: string;
  scoreValue: number;
  showColorIndex: 0 | 1;
  showBtnType: 0 | 1;
}

export class KuaFuFlagCell extends UIComponent<UI_KuaFuFlagCell> {
  upData({ serverName, scoreValue, showColorIndex, showBtnType }: Side): void {
    const { view } = this;
    view.serverName.text = serverName;
    view.scoreValue.text = scoreValue;
    view.showColor.selectedIndex = showColorIndex;
    view.showBtn.selectedIndex = showBtnType;
  }
}

export class KuaFuEmperorMainCell extends EventPage<UI_KuaFuEmperorMainCell> {
  static {
    register('KuaFuEmperorMainCell', this);
  }

  private stages: readonly UI_JieDuanBtn[] = [];
  private showGoals!: ShowRows<readonly Goal[]>;
  private ranks!: RankList;
  private ranking: Ranking | null = null;
  private stage: StageNow | null = null;

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = view.loadTitle.url = PICTURE;
    this.captions({ desStr: 52001, desStr_2: SIDES, checkAwardBtn: 52002 });
    this.captions({ tabBtn_0: 54611, tabBtn_1: 55202, tabBtn_2: 50032 });
    this.stages = [
      ...[view.jieDuanBtn_0, view.jieDuanBtn_1, view.jieDuanBtn_2, view.jieDuanBtn_3, view.jieDuanBtn_4],
    ];
    view.awardList.setVirtual();
    this.showGoals = this.rowsOf(view.awardList, KuaFuAwardCell);
    this.ranks = this.own(RankList.on(view.allRankList, view.myRankCell));
    for (const [i, flag] of [view.leftFlagCell, view.rightFlagCell].entries())
      this.own(KuaFuFlagCell.on(flag)).upData({
        ...{ serverName: '–', scoreValue: 0, showColorIndex: i === 0 ? 0 : 1, showBtnType: 0 },
      });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { tabType, allRankList, checkAwardBtn } = this.view;
    tabType.onChange(() => {
      allRankList.scrollToRow(0);
      this.draw();
    }, this);
    checkAwardBtn.onClick(() => {
      const tab = tabType.selectedIndex === Tab.Players ? 1 : 2;
      if (this.entry) CGame.ui.showPanelByName('ZQJZCheckRankWnd', [tab, this.entry.cfg.Id, 1]);
    }, this);
    this.listen(e.e99999, this.count);
    this.listen(e.e32026, (ranking) => {
      if (Number(ranking.SwitchId) !== Number(this.entry?.cfg.Id)) return;
      this.ranking = ranking;
      this.draw();
    });
  }

  protected override get frame(): Frame {
    return { rules: this.view.ruleBtn };
  }

  upData(entry: Entry): void {
    this.view.tabType.selectedIndex = Tab.Goals;
    this.upDataUI(entry);
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    this.stage = stageNow(entry.cfg.Id, Number(entry.serverData.OpenTime));
    ActivityMgr.it().C2SActivitySwitchDInfo(entry.cfg.Id);
    this.draw();
    this.count();
  }

  private count(): void {
    const { ends = null, row } = this.stage ?? {};
    this.view.curOverTimeDes.visible = ends !== null;
    if (ends === null || !row) return;
    const left = DateUtils.countTimeAc(ends).sortTimeStr;
    this.view.curOverTimeDes.text = LMgr.Targs(STAGE_ENDS, LMgr.TC(row.Dsc), left);
  }

  private draw(): void {
    const { entry, stage, view } = this;
    if (!entry || !stage) return;
    this.drawStages(entry.cfg.Id, Number(stage.row.Stage));
    const awards = ZQWZData.it().getZQLZScoreJieDuanData(entry.cfg.Id, stage.number);
    const goals = scoreGoals(
      awards.map((award) => award.cfg),
      entry.cfg,
    ).sort((a, b) => a.count - b.count);
    view.tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    if (view.tabType.selectedIndex === Tab.Goals) this.showGoals(inLines(goals, IN_ROW));
    else if (view.tabType.selectedIndex === Tab.Players)
      this.ranks.show(playerRanks(entry.cfg, this.ranking, scoreOf(entry.cfg)));
    else if (view.tabType.selectedIndex === Tab.Alliances)
      this.ranks.show(allianceRanks(entry.cfg, this.ranking));
  }

  private drawStages(contest: string, current: number): void {
    for (const [i, button] of this.stages.entries()) {
      const number = i + 1;
      const stage = ZQWZData.it().getZQWZBestOwnerJieDuanData(contest, number);
      button.title = stage?.Des_2 ?? '';
      button.title_2.text = button.title_3.text = stage?.Des_1 ?? '';
      button.clickState.selectedIndex =
        number === current ? Stage.Now : number < current ? Stage.Over : Stage.Coming;
    }
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.view.loadBg.url = this.view.loadTitle.url = '';
  }
}
