// A contest between alliances: daily goals, and which alliance is first. No activity of today has it.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { Entry } from '#data/activities/entries';
import { allianceRanks } from '#data/activities/ranks';
import { AwardStatu } from '#protocol/index';
import type { UI_DevelopmentUnionCell } from '#ui/bindings/ActivityRes';
import type { Frame } from '../parts/EventPage';
import { RankList } from '../parts/ranks';
import { PointGoals, pointGoals } from './PointGoals';
import { RankedPage } from './RankedPage';

export class DevelopmentUnionCell extends RankedPage<UI_DevelopmentUnionCell> {
  static {
    register('DevelopmentUnionCell', this);
  }

  private goals!: PointGoals;
  private ranks!: RankList;

  override onInit(): void {
    const { awardList, allRankList, myRankCell } = this.view;
    this.goals = this.own(PointGoals.on(awardList));
    this.ranks = this.own(RankList.on(allRankList, myRankCell));
    this.captions({
      tabBtn_0: 'activity.union.goals',
      tabBtn_1: 'activity.union.ranks',
      checkAwardBtn: 'activity.union.rewards',
      desStr: 55203,
    });
  }

  protected override regEvent(): void {
    // RankedPage listens for the ranking in its own regEvent; without this call the answer would
    // arrive and the list of alliances would not be drawn again.
    super.regEvent();
    this.view.tabType.onChange(this.redraw, this);
    this.view.checkAwardBtn.onClick(() => {
      // The prize window has a single page, so the activity's id is all it is given. Without an
      // entry the click does nothing.
      if (this.entry) CGame.ui.showPanel('DevelopmengUnionRankWnd', this.entry.cfg.Id);
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, left: overTimeDes };
  }

  upData(entry: Entry): void {
    // Goes back to the first tab on a fresh opening, while upDataUI alone leaves the tab as it is.
    this.view.tabType.isOn = false;
    this.upDataUI(entry);
  }

  /**
   * Fills both lists whichever tab is open, unlike the contest with the queen, which fills just
   * the list of the open tab. Until the server has answered, the ranks are built from a null
   * ranking.
   */
  protected draw({ cfg }: Entry): void {
    const goals = pointGoals(cfg);
    this.view.tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    this.goals.show(goals);
    this.ranks.show(allianceRanks(cfg, this.ranking));
  }
}
