// Red points of the activities' tabs, and of the main screen's buttons that open them.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import type { Row } from '#core/tables/Tables';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { counted } from '../counted';
import { getTotalAmount } from '../items/amounts';
import { MakeWeekData } from '../recharge/MakeWeekData';
import { WelfareMgr } from '../recharge/WelfareMgr';
import type { ActivityData } from './ActivityData';
import { ActivityForbesData } from './ActivityForbesData';
import { ActivityPowerRankAwardData } from './awards';
import { countFixedNews } from './fixedNews';
import { QZBLData } from './QZBLData';
import { TeamTasks } from './teamTasks';

/** Pages that sell something: hidden where payment is. */
const PAID_PAGES: readonly number[] = [
  ActivityPage.Offer1,
  ActivityPage.Offer2,
  ActivityPage.Offer3,
  ActivityPage.Offer4,
  ActivityPage.DailyRecharge,
  ActivityPage.TreasureBowl,
  ActivityPage.LevelPass,
  ActivityPage.RedBlue,
  ActivityPage.Divination,
  ActivityPage.LeapGift,
  ActivityPage.SuperMan,
];

/**
 * The page is turned into a number first because `includes` compares strictly and would miss a
 * numeric string.
 */
export const hidePayActivity = (page: number): boolean =>
  PAID_PAGES.includes(Number(page)) && ChannelMgr.it().hidesPayment();

/** The groups whose tabs follow the player's recharges. */
const RECHARGE_GROUPS: readonly number[] = [
  ActivityGroup.Welfare,
  ActivityGroup.SupplyHall,
  ActivityGroup.LeapGifts,
];

/**
 * Decides from a tab's row and the activities' data whether the tab is red.
 */
type Rule = (row: Row<'ActivitySwitch'>, data: ActivityData) => boolean;

const byGoals: Rule = ({ IsMain, UIMaxType, ActivityId }, data) =>
  data.getMainNewAcRP(IsMain, UIMaxType, ActivityId);

/** A red ticket, and a red prize that it can still win. */
const hasRedDraw: Rule = (row, data) => {
  // Without progress the list is empty, so the tab isn't red. The third value of each entry is 0
  // while the prize can still be won.
  const prizes = data.leafOf(row)?.serverData[0]?.InNode?.InF ?? [];
  return (
    prizes.some(([, , isWon]) => isWon === 0) &&
    getTotalAmount(Global.it().getRedBluesupperzzleRedCost()[0] ?? 0) > 0
  );
};

/**
 * Picks the rule by the row's `UIMaxType`. A page without an entry is never red through isTabRed,
 * so a new page needs its rule here.
 */
const PAGES: { readonly [Page in ActivityPage]?: Rule } = {
  [ActivityPage.SevenDays]: byGoals,
  [ActivityPage.Logins]: byGoals,
  [ActivityPage.Jigsaw]: byGoals,
  [ActivityPage.BestRuler10]: byGoals,
  [ActivityPage.BestRuler11]: byGoals,
  [ActivityPage.CityGrowth]: byGoals,
  [ActivityPage.PowerRank]: byGoals,
  [ActivityPage.CityUpgrade]: byGoals,
  [ActivityPage.LevelPass]: ({ ActivityId }) => ActivityForbesData.it().isRed(ActivityId),
  [ActivityPage.TeamTask]: ({ ActivityId }) => TeamTasks.it().isRed(ActivityId),
  // An activity that QZBLData hasn't counted yet has no entry, and counts as not red.
  [ActivityPage.Fortresses]: ({ ActivityId }) => QZBLData.it().RPData[ActivityId]?.redState ?? false,
  [ActivityPage.RedBlue]: hasRedDraw,
  [ActivityPage.SuperMan]: (row, data) => data.getSuperManRP(row),
  [ActivityPage.TopKing]: (row, data) => data.getTopKingRP(row),
};

/** Their points show in the hub, not on the main screen. */
const HUB_ONLY: readonly number[] = [ActivityPage.HeroCards, ActivityPage.BeatTheQueen];

/** Cards and the fund: nobody sees them where payment is hidden. */
function welfareExtras(): number {
  // Leaves before any card or fund is asked, so these add nothing to the Welfare button while
  // payment is hidden.
  if (ChannelMgr.it().hidesPayment()) return 0;
  const cards = WelfareMgr.it();
  const others = [
    cards.WeekCardGetRP || cards.MonthCardGetRP,
    MakeWeekData.it().getRPState(),
    cards.LifeCardGetRP,
    App.P.getlimitRechargeData().checkGrowRp(),
  ];
  // Each true entry adds one, 4 at most: the week and month cards share the first entry, so both
  // waiting still count once.
  return others.filter(Boolean).length;
}

export class GroupReds {
  constructor(private readonly data: ActivityData) {}

  isTabRed(row: Row<'ActivitySwitch'>): boolean {
    const page: ActivityPage = row.UIMaxType;
    return PAGES[page]?.(row, this.data) ?? false;
  }

  isHubTabRed(row: Row<'ActivitySwitch'>): boolean {
    // Pages in HUB_ONLY have no rule in PAGES, so isTabRed gives false for them; here they are
    // judged by their goals.
    return HUB_ONLY.includes(row.UIMaxType) ? byGoals(row, this.data) : this.isTabRed(row);
  }

  /** One of the player's values has reached an award that he hasn't taken. */
  isTopKingRed(row: Row<'ActivitySwitch'>): boolean {
    const { FlagMap, InNode } = this.data.leafOf(row)?.serverData[0] ?? {};
    // A missing value counts as -1, so that it doesn't reach even an award whose `Value` is 0.
    // Awards with a set flag are passed over.
    return ActivityPowerRankAwardData.it()
      .getActivityPowerScoreAwardCfg(row.Id)
      .some(({ cfg }) => !FlagMap?.[cfg.Id] && (InNode?.InV?.[cfg.Type] ?? -1) >= cfg.Value);
  }

  /** Red tabs of every group: all of them, and those that sell nothing. */
  private readonly tabs = counted(['activities', 'items', 'tokens', 'player', 'alliance'], () => {
    // Both totals are kept because the choice between them is made in `count`, at each call, and
    // not in this counted result.
    const reds: Record<string, { all: number; free: number }> = {};
    for (const row of this.data.tabRows) {
      // Tabs of the recharge groups skip the rules in PAGES and take their state from the recharge
      // data alone.
      const isRed = RECHARGE_GROUPS.includes(row.IsMain) ? this.isOfferRed(row) : this.isTabRed(row);
      if (!isRed) continue;
      // A group gets its entry with its first red tab; groups without one are absent, which
      // `count` reads as zeros.
      reds[row.IsMain] ??= { all: 0, free: 0 };
      const ofGroup = reds[row.IsMain];
      if (!ofGroup) continue;
      ofGroup.all++;
      if (!PAID_PAGES.includes(row.UIMaxType)) ofGroup.free++;
    }
    return reds;
  });

  private isOfferRed({ IsMain, UIMaxType, ActivityId }: Row<'ActivitySwitch'>): boolean {
    return App.P.getlimitRechargeData().getDailyBuJiTypeRPData(IsMain, UIMaxType, ActivityId).redState;
  }

  /**
   * The number for a group's button: its red tabs, plus the fixed news for the hub or the cards
   * and fund for Welfare. With 3 red tabs, one of them on a paid page, and payment hidden, the hub
   * shows 2 plus its news.
   */
  count(group: number): number {
    const { all, free } = this.tabs()[group] ?? { all: 0, free: 0 };
    // Where payment is hidden the paid pages can't be opened from their tabs, so their red points
    // must not add to the button.
    const tabs = ChannelMgr.it().hidesPayment() ? free : all;
    if (group === ActivityGroup.Hub) return tabs + countFixedNews();
    return group === ActivityGroup.Welfare ? tabs + welfareExtras() : tabs;
  }
}
