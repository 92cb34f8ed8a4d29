// The mightiest of the week: boxes for his power, his buildings and his research, and who is first.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { Row } from '#core/tables/Tables';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityPowerRankAwardData } from '#data/activities/awards';
import type { Entry } from '#data/activities/entries';
import { filled } from '#data/activities/filled';
import { type Goal, progressOf, scoreGoals, scoreOf } from '#data/activities/goals';
import { playerRanks } from '#data/activities/ranks';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { type UI_TopKingAwardCell, UI_TopKingCell } from '#ui/bindings/ActivityRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { UIComponent } from '#ui/framework/UIComponent';
import { activityPage, viewOf } from '../hubPages';
import { ACTComBoxCell } from '../parts/boxes';
import type { Frame } from '../parts/EventPage';
import { RankList } from '../parts/ranks';
import { RankedPage } from './RankedPage';

const ABOUT = 21974;
const ENDS_TODAY = 21980;
/** By category: all, buildings, research. */
const SCORES = [21977, 21978, 21979] as const;
const DAY = 86_400;

export class TopKingCell extends RankedPage<UI_TopKingCell> {
  static {
    register('TopKingCell', this);
  }

  private categories: readonly TopKingAwardCell[] = [];
  private ranks!: RankList;

  override onInit(): void {
    const { view } = this;
    this.captions({ tabBtn_0: 21975, tabBtn_1: 21976, checkAwardBtn: 23116, desStr: ABOUT });
    this.categories = [view.awardCell_0, view.awardCell_1, view.awardCell_2].map((cell) =>
      this.own(TopKingAwardCell.on(cell)),
    );
    this.ranks = this.own(RankList.on(view.allRankList, view.myRankCell));
  }

  protected override regEvent(): void {
    super.regEvent();
    const { PageIndex, checkAwardBtn, allRankList } = this.view;
    this.listen(e.e99999, this.tick);
    PageIndex.onChange(() => {
      allRankList.scrollToRow(0);
      if (PageIndex.isOn) this.askForRanks();
      this.redraw();
    }, this);
    checkAwardBtn.onClick(() => {
      if (this.entry) CGame.ui.showPanel('TopKingAwardPanel', this.entry);
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadTitle, btnRule, timeDes, timeDes_2 } = this.view;
    return { picture: loadBg, sign: loadTitle, rules: btnRule, period: timeDes, left: timeDes_2 };
  }

  upData(entry: Entry): void {
    this.upDataUI(entry);
  }

  protected draw({ cfg }: Entry): void {
    if (this.view.PageIndex.isOn)
      this.ranks.show(playerRanks(cfg, this.ranking, Number(progressOf(cfg)?.DaysMap?.[0] ?? 0)));
    else for (const [i, category] of this.categories.entries()) category.setData(cfg, i);
    this.tick();
  }

  /** Until midnight of the game's own zone. */
  private tick(): void {
    if (!this.isVisible) return;
    const { time } = CGame;
    const left = time.getZeroTime(time.serverTime) + DAY - 1 - time.serverTime;
    this.view.myPower.text = LMgr.Targs(ENDS_TODAY, time.formatSec(Math.max(0, left)));
  }
}

class TopKingAwardCell extends UIComponent<UI_TopKingAwardCell> {
  static {
    register('TopKingAwardCell', this);
  }

  private bar!: ComProgressbar;
  private boxes: readonly ACTComBoxCell[] = [];

  override onInit(): void {
    const { progress, box_0, box_1, box_2, box_3 } = this.view;
    this.bar = this.own(ComProgressbar.on(progress));
    this.bar.max = 1;
    this.bar.label = '';
    this.boxes = [box_0, box_1, box_2, box_3].map((box) => this.own(ACTComBoxCell.on(box)));
  }

  setData(activity: Row<'ActivitySwitch'>, category: number): void {
    const score = scoreOf(activity, category);
    const rows = ActivityPowerRankAwardData.it()
      .getActivityPowerScoreAwardCfg(activity.Id)
      .filter(({ cfg }) => cfg.Type === category);
    const goals = scoreGoals(
      rows.map(({ cfg }) => cfg),
      activity,
      category,
    ).sort((a, b) => a.count - b.count);
    this.view.curScore.text = LMgr.Targs(SCORES[category] ?? SCORES[0], CMath.numToString(score));
    this.bar.value = filled(
      score,
      goals.map(({ count }) => count),
    );
    for (const [i, box] of this.boxes.entries()) if (goals[i]) box.showGoal(goals[i], claim);
  }
}

const claim = ({ id, switchId }: Goal): unknown => ActivityMgr.it().C2SActivityPowerAward(id, switchId);

activityPage(ActivityPage.TopKing, { make: () => TopKingCell.on(viewOf(UI_TopKingCell)) });
