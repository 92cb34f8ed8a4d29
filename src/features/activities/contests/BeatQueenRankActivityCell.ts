// A contest with the queen: rewards for points, and who is first among players and alliances.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityCZGScoreAwardData } from '#data/activities/awards';
import type { Entry } from '#data/activities/entries';
import { scoreGoals, scoreOf } from '#data/activities/goals';
import { allianceRanks, playerRanks, type Ranking } from '#data/activities/ranks';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_BeatQueenRankActivityCell } from '#ui/bindings/ActivityRes';
import { EventPage, type Frame } from '../EventPage';
import { activityPage, viewOf } from '../hubPages';
import { GoalList, notYet } from '../parts/GoalList';
import { RankList } from '../parts/ranks';

/** Pages of `tabType`. */
const enum Tab {
  Goals = 0,
  Players = 1,
  Alliances = 2,
}

const ABOUT = 55203;
const POINTS = 53203;

export class BeatQueenRankActivityCell extends EventPage<UI_BeatQueenRankActivityCell> {
  static {
    register('BeatQueenRankActivityCell', this);
  }

  private goals!: GoalList;
  private ranks!: RankList;
  private ranking: Ranking | null = null;

  override onInit(): void {
    const { awardList, allRankList, myRankCell } = this.view;
    this.goals = this.own(
      GoalList.on(awardList, ({ id, switchId }) => ActivityMgr.it().C2SActivityCZGAward(id, switchId), {
        progress: () => '',
        button: notYet,
      }),
    );
    this.ranks = this.own(RankList.on(allRankList, myRankCell));
    this.captions({ tabBtn_0: 54611, tabBtn_1: 55202, tabBtn_2: 50032, checkAwardBtn: 52411, desStr: ABOUT });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { tabType, checkAwardBtn } = this.view;
    tabType.onChange(() => {
      this.view.allRankList.scrollToRow(0);
      this.draw();
    }, this);
    checkAwardBtn.onClick(() => {
      const page = tabType.selectedIndex === Tab.Alliances ? 1 : 0;
      if (this.entry) CGame.ui.showPanel('BeatQueenCheckRankWnd', page, this.entry.cfg.Id);
    }, this);
    this.listen(e.e32026, (ranking) => {
      if (Number(ranking.SwitchId) !== Number(this.entry?.cfg.Id)) return;
      this.ranking = ranking;
      this.draw();
    });
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, left: overTimeDes };
  }

  upData(entry: Entry): void {
    this.view.tabType.selectedIndex = Tab.Goals;
    this.upDataUI(entry);
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    ActivityMgr.it().C2SActivitySwitchDInfo(entry.cfg.Id);
    this.draw();
  }

  private draw(): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    const { tabType, tabBtn_0, myPower } = this.view;
    const goals = scoreGoals(
      ActivityCZGScoreAwardData.it()
        .getActivityCZGScoreAwardCfg(cfg.Id)
        .map((award) => award.cfg),
      cfg,
    );
    tabBtn_0.ShowRedDot.isOn = goals.some(({ state }) => state === AwardStatu.Claimable);
    if (tabType.selectedIndex === Tab.Goals) {
      myPower.text = `${LMgr.TN(POINTS)}: ${CMath.numToString(scoreOf(cfg))}`;
      this.goals.show(goals);
    } else if (tabType.selectedIndex === Tab.Players)
      this.ranks.show(playerRanks(cfg, this.ranking, scoreOf(cfg)));
    else this.ranks.show(allianceRanks(cfg, this.ranking));
  }
}

activityPage(ActivityPage.BeatTheQueen, {
  make: () => BeatQueenRankActivityCell.on(viewOf(UI_BeatQueenRankActivityCell)),
});
