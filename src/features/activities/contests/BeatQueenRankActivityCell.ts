// A contest with the queen: rewards for points, and who is first among players and alliances.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { Entry } from '#data/activities/entries';
import { scoreOf } from '#data/activities/goals';
import { allianceRanks, playerRanks } from '#data/activities/ranks';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { UI_BeatQueenRankActivityCell } from '#ui/bindings/ActivityRes';
import { activityPage, viewOf } from '../hubPages';
import type { Frame } from '../parts/EventPage';
import { RankList } from '../parts/ranks';
import { PointGoals, pointGoals } from './PointGoals';
import { RankedPage } from './RankedPage';

/** Pages of `tabType`. */
const enum Tab {
  /**
   * These values are compared with tabType.selectedIndex, so they have to follow the order of the
   * pages in the view.
   */
  Goals = 0,
  Players = 1,
  Alliances = 2,
}

const POINTS = 53203;

/**
 * Goals are drawn from tables and scores at hand, rankings from an answer of the server.
 * RankedPage.upDataUI asks for that answer and draws at once with what this.ranking holds, which
 * is null at first; when the answer for this activity arrives, draw runs again.
 */
export class BeatQueenRankActivityCell extends RankedPage<UI_BeatQueenRankActivityCell> {
  static {
    register('BeatQueenRankActivityCell', this);
  }

  private goals!: PointGoals;
  private ranks!: RankList;

  override onInit(): void {
    const { awardList, allRankList, myRankCell } = this.view;
    this.goals = this.own(PointGoals.on(awardList));
    this.ranks = this.own(RankList.on(allRankList, myRankCell));
    this.captions({ tabBtn_0: 54611, tabBtn_1: 55202, tabBtn_2: 50032, checkAwardBtn: 52411, desStr: 55203 });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { tabType, checkAwardBtn, allRankList } = this.view;
    tabType.onChange(() => {
      // Players and alliances share one list, so a position scrolled to in one ranking would
      // otherwise carry over into the other.
      allRankList.scrollToRow(0);
      this.redraw();
    }, this);
    checkAwardBtn.onClick(() => {
      // The prize window has two pages, not three: goals and players both open page 0 with the
      // player prizes, alliances open page 1.
      const page = tabType.selectedIndex === Tab.Alliances ? 1 : 0;
      if (this.entry) CGame.ui.showPanel('BeatQueenCheckRankWnd', page, this.entry.cfg.Id);
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, left: overTimeDes };
  }

  upData(entry: Entry): void {
    // A fresh opening starts at the goals; upDataUI alone keeps the tab that is open.
    this.view.tabType.selectedIndex = Tab.Goals;
    this.upDataUI(entry);
  }

  protected draw({ cfg }: Entry): void {
    const { tabType, tabBtn_0, myPower } = this.view;
    const goals = pointGoals(cfg);
    const tab: Tab = tabType.selectedIndex;
    // Set before the tab is looked at, so the dot on the goals tab stays current while a ranking
    // is open.
    tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    myPower.text = labelled(LMgr.TN(POINTS), CMath.numToString(scoreOf(cfg)));
    if (tab === Tab.Goals) this.goals.show(goals);
    else if (tab === Tab.Players) this.ranks.show(playerRanks(cfg, this.ranking, scoreOf(cfg)));
    else this.ranks.show(allianceRanks(cfg, this.ranking));
  }
}

activityPage(ActivityPage.BeatTheQueen, {
  make: () => BeatQueenRankActivityCell.on(viewOf(UI_BeatQueenRankActivityCell)),
});
