// The strongest of the week: rewards for power, and who has most.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityPowerRankAwardData } from '#data/activities/awards';
import type { Entry } from '#data/activities/entries';
import { scoreGoals, scoreOf } from '#data/activities/goals';
import { playerRanks } from '#data/activities/ranks';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { UI_PowerRankActivityCell } from '#ui/bindings/ActivityRes';
import { activityPage, viewOf } from '../hubPages';
import type { Frame } from '../parts/EventPage';
import { GoalList, notYet } from '../parts/GoalList';
import { RankList } from '../parts/ranks';
import { RankedPage } from './RankedPage';

const POWER = 'activity.power.own';

/**
 * Two pages on one view: goals built from the table of power awards, and the ranking that
 * RankedPage asks the server for. Both use the same scoreOf(cfg), once as the progress shown above
 * the goals and once as the player's own score in the ranking.
 */
export class PowerRankActivityCell extends RankedPage<UI_PowerRankActivityCell> {
  static {
    register('PowerRankActivityCell', this);
  }

  private goals!: GoalList;
  private ranks!: RankList;

  override onInit(): void {
    const { awardList, allRankList, myRankCell } = this.view;
    const claim = ActivityMgr.it().C2SActivityPowerAward;
    this.goals = this.own(
      GoalList.on(awardList, ({ id, switchId }) => claim(id, switchId), {
        // No progress text per goal, since the player's power stands once above the list.
        progress: () => '',
        button: notYet,
      }),
    );
    this.ranks = this.own(RankList.on(allRankList, myRankCell));
    this.captions({ tabBtn_0: 54611, tabBtn_1: 54612, checkAwardBtn: 52411 });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { tabType, checkAwardBtn, allRankList } = this.view;
    tabType.onChange(() => {
      // The ranking starts at its top after each change of tab; the scroll comes before the
      // redraw, which may fill the list anew.
      allRankList.scrollToRow(0);
      this.redraw();
    }, this);
    checkAwardBtn.onClick(() => {
      // Only the id is passed, as this prize window has no pages to choose from.
      if (this.entry) CGame.ui.showPanel('PowerRankCheckAwardWnd', this.entry.cfg.Id);
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, left: overTimeDes };
  }

  upData(entry: Entry): void {
    // A fresh opening begins with the goals. An update through upDataUI does not touch the tab, so
    // the player is not thrown out of the ranking.
    this.view.tabType.selectedIndex = 0;
    this.upDataUI(entry);
  }

  protected draw({ cfg }: Entry): void {
    const { tabType, tabBtn_0, myPower } = this.view;
    // Read on both tabs, because the dot below needs the goals even when the ranking is what gets
    // drawn.
    const rows = ActivityPowerRankAwardData.it().getActivityPowerScoreAwardCfg(cfg.Id);
    const goals = scoreGoals(
      rows.map((award) => award.cfg),
      cfg,
    );
    tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    // With tabType on, the ranking is drawn and myPower keeps its last text; with it off, power
    // and goals are drawn and the ranking is left alone. A change of tab redraws, so the side that
    // was left out catches up then.
    if (tabType.isOn) this.ranks.show(playerRanks(cfg, this.ranking, scoreOf(cfg)));
    else {
      myPower.text = LMgr.Targs(POWER, CMath.numToString(scoreOf(cfg)));
      this.goals.show(goals);
    }
  }
}

activityPage(ActivityPage.PowerRank, {
  make: () => PowerRankActivityCell.on(viewOf(UI_PowerRankActivityCell)),
});
