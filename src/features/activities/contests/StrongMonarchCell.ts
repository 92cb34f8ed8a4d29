// The best ruler of the week: each day asks for something else and has a ranking of its own.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Goal, scoreGoals, scoreOf } from '#data/activities/goals';
import { playerRanks, type Ranked } from '#data/activities/ranks';
import { type StageNow, stageNow } from '#data/activities/stages';
import { ZQWZData } from '#data/activities/ZQWZData';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import {
  type UI_JieDuanListCell,
  type UI_JieDuanRankCell,
  UI_StrongMonarchCell,
} from '#ui/bindings/ActivityRes';
import { numbered } from '#ui/common/controls/numbered';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { activityPage, viewOf } from '../hubPages';
import { Countdown } from '../parts/Countdown';
import type { Frame } from '../parts/EventPage';
import { GoalList, notYet } from '../parts/GoalList';
import { RankList, ZQJZRankCell } from '../parts/ranks';
import { type JieDuanBtn, showStages, stageButtons } from '../parts/stages';
import { RankedPage } from './RankedPage';

/**
 * Stage numbers start at 1, so stage n sits at index n - 1; drawStages relies on that when it
 * slices.
 */
const STAGES = [1, 2, 3, 4, 5] as const;
const POINTS = 52004;
const PERCENT = 52006;
const STAGE = 52012;
const PLACE = 52013;
const STAGE_ENDS = 52008;

/** Pages of `tabType`. */
const enum Tab {
  Goals = 0,
  Stages = 1,
  All = 2,
}

/**
 * Nearly all of this page hangs on the getter now, which works out the stage from the opening
 * time. Goals, score and dot belong to the stage shown, while the ranking from the server serves
 * both the overall page and the page of stages.
 */
export class StrongMonarchCell extends RankedPage<UI_StrongMonarchCell> {
  static {
    register('StrongMonarchCell', this);
  }

  private goals!: GoalList;
  private ranks!: RankList;
  private ownPlaces!: JieDuanRankCell;
  private stages: readonly JieDuanBtn[] = [];
  private stageEnds!: Countdown;
  private showStages!: ShowRows<StageRanks>;

  override onInit(): void {
    const { view } = this;
    const claim = ActivityMgr.it().C2SActivityBestOwnerAward;
    this.goals = this.own(
      GoalList.on(view.awardList, ({ id, switchId }) => claim(id, switchId), {
        // Rounded down, so 99.6 percent reads as 99 and a goal does not look complete before it
        // is.
        progress: ({ value, count }) => LMgr.Targs(PERCENT, Math.floor(CMath.percentOf(value, count))),
        button: notYet,
        // Asked through the getter when needed, not fixed at set-up: goals are closed while there
        // is no entry or the number of the stage is 0.
        isClosed: () => !this.now?.number,
      }),
    );
    this.ranks = this.own(RankList.on(view.allRankList, view.myRankCell));
    this.ownPlaces = this.own(JieDuanRankCell.on(view.jieDuanRankCell));
    this.stages = stageButtons(view).map((button) => this.own(button));
    this.stageEnds = this.own(Countdown.on(view.curOverTimeDes, this));
    view.jieDuanList.setVirtual();
    this.showStages = this.rowsOf(view.jieDuanList, JieDuanListCell);
    this.captions({
      desStr: 52001,
      tabBtn_0: 54611,
      tabBtn_1: 54626,
      tabBtn_2: 30123,
      checkAwardBtn: 52002,
      scoreBtn: 52003,
    });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { tabType, checkAwardBtn, scoreBtn } = this.view;
    tabType.onChange(this.redraw, this);
    checkAwardBtn.onClick(() => {
      // The prize window is opened on page 0 from the stages, on page 1 from the goals and the
      // overall ranking.
      const page = tabType.selectedIndex === Tab.Stages ? 0 : 1;
      if (this.entry) CGame.ui.showPanel('ZQJZCheckRankWnd', page, this.entry.cfg.Id);
    }, this);
    scoreBtn.onClick(() => {
      // Looks up the stage at the moment of the click, so the window fits the current day. If the
      // table has no row for it, nothing opens.
      const stage = this.stageOf(this.shown);
      if (stage) CGame.ui.showPanel('ZQJZCheckGetJiFengWnd', stage);
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, ruleBtn, timeStr, overTimeDes } = this.view;
    return { picture: loadBg, rules: ruleBtn, period: timeStr, left: overTimeDes };
  }

  upData(entry: Entry): void {
    this.view.tabType.selectedIndex = Tab.Goals;
    this.upDataUI(entry);
  }

  // ---- days ----------------------------------------------------------------------------------------------------------

  private get now(): StageNow | null {
    // The empty object lets both names be undefined when there is no entry. Without an entry or
    // its server data the result is null, on which draw gives up and shown becomes 0.
    const { cfg, serverData } = this.entry ?? {};
    return cfg && serverData ? stageNow(cfg.Id, Number(serverData.OpenTime)) : null;
  }

  /** Today's stage, in the end the last one. */
  private get shown(): number {
    // Uses the stage of the row and not now.number, which can be 0 while there is still a row to
    // show.
    return this.now?.row.Stage ?? 0;
  }

  private stageOf(stage: number) {
    return ZQWZData.it().getZQWZBestOwnerJieDuanData(this.entry?.cfg.Id ?? '', stage);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  protected draw({ cfg }: Entry): void {
    // The getters work anew at each read, so shown and now are taken once and the whole draw
    // speaks of the same stage.
    const { view, shown, now } = this;
    // Leaves the page as it was last drawn when no stage can be worked out.
    if (!now) return;
    showStages(this.stages, cfg.Id, now);
    // With number 0 no stage is running: the countdown and its background are hidden and the dot
    // stays off, even if goals of the shown stage could be claimed.
    const isOn = now.number > 0;
    view.desBg.visible = view.curOverTimeDes.visible = isOn;
    const tell = (left: number): string =>
      LMgr.Targs(STAGE_ENDS, LMgr.TC(now.row.Dsc), DateUtils.countTimeAc_2(left).sortTimeStr);
    // The end of a stage redraws the page, which reads now again and so moves on to what follows
    // without word from the server.
    if (now.ends) this.stageEnds.until(now.ends, { tell, onEnd: () => this.redraw() });
    // Needed on all tabs for the dot, though the list is filled on the goals tab alone.
    const goals = this.goalsOf(shown);
    view.tabBtn_0.ShowRedDot.isOn = isOn && goals.some(({ state }) => state === AwardStatu.Claimable);
    // The goals tab uses the score of the stage, the overall page the score without a stage. The
    // page of stages is drawn only once a ranking has arrived; the overall page is drawn with null
    // until then.
    if (view.tabType.selectedIndex === Tab.Goals) {
      view.myJiFeng.text = labelled(LMgr.TN(POINTS), CMath.numToString(scoreOf(cfg, shown)));
      this.goals.show(goals);
    } else if (view.tabType.selectedIndex === Tab.All)
      this.ranks.show(playerRanks(cfg, this.ranking, scoreOf(cfg)));
    else if (this.ranking) this.drawStages(shown);
  }

  private goalsOf(stage: number): Goal[] {
    // Called from draw, which has already returned if there was no entry; the cast rests on that.
    const { cfg } = this.entry as Entry;
    const rows = ZQWZData.it().getZQLZScoreJieDuanData(cfg.Id, stage);
    return scoreGoals(
      rows.map((award) => award.cfg),
      cfg,
      stage,
    );
  }

  /** Today's first, then those that are over, the last one first, then those to come. */
  private drawStages(shown: number): void {
    const { cfg } = this.entry as Entry;
    // One ranking from the server yields five lists: playerRanks is given the stage and picks out
    // its part. Its rows go to the list of stages, its own place to the cells above.
    const all = STAGES.map((stage) => {
      const { Des_1 = '', Des_2 = '' } = this.stageOf(stage) ?? {};
      return { stage, title: `${Des_1}  ${Des_2}`, ...playerRanks(cfg, this.ranking, 0, stage) };
    });
    // Places of stages to come are blanked. With shown = 3, stages 1 to 3 give their place and 4
    // and 5 an empty text.
    this.ownPlaces.upData(all.map(({ stage, own }) => (stage <= shown ? own.placeText : '')));
    // With shown = 3 the slice 1, 2, 3 is turned into 3, 2, 1, and 4, 5 follow. With shown = 0
    // nothing has begun and the order stays 1 to 5. The slice is a copy, so reversing it leaves
    // all untouched for the second slice.
    const begun = all.slice(0, shown).reverse();
    this.showStages([...begun, ...all.slice(shown)]);
  }
}

/**
 * The part of a stage that JieDuanListCell needs; the objects made in drawStages carry more.
 */
interface StageRanks {
  title: string;
  rows: readonly Ranked[];
}

/** A row and the gap below it. */
const ROW = 126;

class JieDuanListCell extends UIComponent<UI_JieDuanListCell> {
  static {
    register('JieDuanListCell', this);
  }

  private showRanks!: ShowRows<Ranked>;

  override onInit(): void {
    this.showRanks = this.rowsOf(this.view.list, ZQJZRankCell, (row, ranked: Ranked) => row.setData(ranked));
  }

  upData({ title, rows }: StageRanks): void {
    this.view.titleCell.title = title;
    // Makes the inner list as tall as its rows, three rows giving 378, so it shows them all and
    // the outer list does the scrolling. A stage without ranks shrinks to 0.
    this.view.list.height = rows.length * ROW;
    this.showRanks(rows);
  }
}

/** The player's place on each day. */
class JieDuanRankCell extends UIComponent<UI_JieDuanRankCell> {
  static {
    register('JieDuanRankCell', this);
  }

  override onInit(): void {
    const { rankCell_0 } = this.view;
    rankCell_0.desStr_0.text = LMgr.TN(STAGE);
    rankCell_0.desStr_1.text = LMgr.TN(PLACE);
  }

  upData(places: readonly string[]): void {
    const cells = numbered<UI_JieDuanRankCell['rankCell_0']>(this.view, 'rankCell_');
    for (const [i, { desStr_0, desStr_1 }] of cells.entries()) {
      desStr_0.text = i + 1;
      // A cell for which no place was passed is emptied, so no text of an earlier draw remains.
      desStr_1.text = places[i] ?? '';
    }
  }
}

// Two kinds of activity share this page and its maker.
activityPage([ActivityPage.BestRuler10, ActivityPage.BestRuler11], {
  make: () => StrongMonarchCell.on(viewOf(UI_StrongMonarchCell)),
});
