// A contest of servers for the throne: its stages, both sides, and who is first among players and alliances.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import type { Entry } from '#data/activities/entries';
import { type Goal, scoreGoals, scoreOf } from '#data/activities/goals';
import { allianceRanks, playerRanks } from '#data/activities/ranks';
import { type StageNow, stageNow } from '#data/activities/stages';
import { ZQWZData } from '#data/activities/ZQWZData';
import { AwardStatu } from '#protocol/index';
import { e } from '#types/events';
import type { UI_KuaFuEmperorMainCell, UI_KuaFuFlagCell } from '#ui/bindings/ActivityRes';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { RankedPage } from '../contests/RankedPage';
import type { Frame } from '../parts/EventPage';
import { RankList } from '../parts/ranks';
import { type JieDuanBtn, showStages, stageButtons } from '../parts/stages';
import { KuaFuAwardCell } from './KuaFuAwardCell';

/**
 * Draws a contest of servers: stage buttons, a countdown, and one of three tabs with goals,
 * players or alliances. An entry comes in through upData, and draw works out the current stage and
 * keeps it in now. count reads now at each e99999 and asks for a redraw when that stage has ended,
 * which is how the page moves on to the next one. Both rank tabs share one list.
 */
const PICTURE = 'kuaFuEmperorBg_1_png';
const STAGE_ENDS = 52008;
const SIDES = 'activity.servers.sides';
/** Boxes. */
const IN_ROW = 3;

/** Pages of `tabType`. */
const enum Tab {
  Goals = 0,
  Players = 1,
  Alliances = 2,
}

/**
 * Colour index 0 goes to the left flag and 1 to the right.
 */
interface Side {
  serverName: string;
  scoreValue: number;
  showColorIndex: number;
  showBtnType: number;
}

class KuaFuFlagCell extends UIComponent<UI_KuaFuFlagCell> {
  upData({ serverName, scoreValue, showColorIndex, showBtnType }: Side): void {
    const { view } = this;
    view.serverName.text = serverName;
    view.scoreValue.text = scoreValue;
    view.showColor.selectedIndex = showColorIndex;
    view.showBtn.selectedIndex = showBtnType;
  }
}

export class KuaFuEmperorMainCell extends RankedPage<UI_KuaFuEmperorMainCell> {
  static {
    register('KuaFuEmperorMainCell', this);
  }

  private stages: readonly JieDuanBtn[] = [];
  private showGoals!: ShowRows<readonly Goal[]>;
  private ranks!: RankList;
  /**
   * Set by draw and read by count; null while the contest has no current stage.
   */
  private now: StageNow | null = null;

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = view.loadTitle.url = PICTURE;
    this.captions({
      desStr: 52001,
      desStr_2: SIDES,
      checkAwardBtn: 52002,
      tabBtn_0: 54611,
      tabBtn_1: 55202,
      tabBtn_2: 50032,
    });
    this.stages = stageButtons(view).map((button) => this.own(button));
    view.awardList.setVirtual();
    this.showGoals = this.rowsOf(view.awardList, KuaFuAwardCell);
    this.ranks = this.own(RankList.on(view.allRankList, view.myRankCell));
    // The server doesn't tell who fights yet.
    for (const [showColorIndex, flag] of [view.leftFlagCell, view.rightFlagCell].entries())
      this.own(KuaFuFlagCell.on(flag)).upData({
        serverName: '–',
        scoreValue: 0,
        showColorIndex,
        showBtnType: 0,
      });
  }

  protected override regEvent(): void {
    // Keeps what RankedPage registers; the override would replace it otherwise.
    super.regEvent();
    const { tabType, allRankList, checkAwardBtn } = this.view;
    tabType.onChange(() => {
      // Players and alliances use the same list, so a position scrolled to in one must not carry
      // over to the other. An empty list has no row 0 to go to.
      if (allRankList.itemCount > 0) allRankList.scrollToRow(0);
      this.redraw();
    }, this);
    checkAwardBtn.onClick(() => {
      // Before the first entry there is no contest to show, and the tap does nothing.
      if (this.entry) CGame.ui.showPanel('ZQJZCheckRankWnd', 1, this.entry.cfg.Id);
    }, this);
    this.listen(e.e99999, this.count);
  }

  protected override get frame(): Frame {
    return { rules: this.view.ruleBtn };
  }

  upData(entry: Entry): void {
    // The tab is chosen before drawing, because draw fills just the tab that is selected.
    this.view.tabType.selectedIndex = Tab.Goals;
    this.upDataUI(entry);
  }

  /**
   * Finds the stage first, since the buttons and the goals depend on it. The ranks also wait for
   * it: without a stage the method stops after the clock.
   */
  protected draw({ cfg, serverData }: Entry): void {
    const { view } = this;
    this.now = stageNow(cfg.Id, Number(serverData.OpenTime));
    // Comes before the return, so that the countdown is hidden when there is no stage.
    this.count();
    if (!this.now) return;
    showStages(this.stages, cfg.Id, this.now);
    const goals = this.goalsOf(cfg, this.now.number);
    // The dot belongs to the goals tab but must be right on the others too, so the goals are
    // worked out whichever tab is open.
    view.tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    // The goals go into rows of three: seven goals make rows of 3, 3 and 1.
    if (view.tabType.selectedIndex === Tab.Goals) this.showGoals(inLines(goals, IN_ROW));
    else if (view.tabType.selectedIndex === Tab.Players)
      this.ranks.show(playerRanks(cfg, this.ranking, scoreOf(cfg)));
    else this.ranks.show(allianceRanks(cfg, this.ranking));
  }

  /**
   * Takes the awards of one stage and sorts them by the score they need. KuaFuAwardCell relies on
   * that order, as it takes the last goal of a row for the end of its bar.
   */
  private goalsOf(cfg: Entry['cfg'], stage: number): Goal[] {
    const awards = ZQWZData.it().getZQLZScoreJieDuanData(cfg.Id, stage);
    const goals = scoreGoals(
      awards.map((award) => award.cfg),
      cfg,
    );
    return goals.sort((a, b) => a.count - b.count);
  }

  private count(): void {
    if (!this.isVisible) return;
    const { ends = null, row } = this.now ?? {};
    // At the very second of the end the clock still counts; one second later the page is redrawn,
    // and draw looks up the stage again.
    if (ends !== null && ends < CGame.time.serverTime) {
      this.redraw();
      return;
    }
    // Without an end there is nothing to count to, so the text is hidden rather than left with an
    // old time.
    this.view.curOverTimeDes.visible = ends !== null;
    if (ends === null || !row) return;
    const left = DateUtils.countTimeAc(ends).sortTimeStr;
    this.view.curOverTimeDes.text = LMgr.Targs(STAGE_ENDS, LMgr.TC(row.Dsc), left);
  }
}
