// The activities that the stand-in server runs, and when. Those that follow what a player pays have offers.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ItemId } from '../../src/protocol/samples/items';
import { RechType } from '../../src/protocol/supplement/numbers';
import { ActivityGroup, ActivityPage } from '../../src/types/activities';
import { LIMIT_AC_TYPE } from '../../src/types/shops';
import type { Pairs } from './award';
import { Way } from './ways';

/**
 * Keeps a hand-written list of activities with their offers and turns it into two tables joined by
 * id. An `Activity` becomes one row of `ActivitySwitch`, and each `Offer` in it one row of
 * `DayRecharge`, whose `SwitchId` points back to the activity. Both are computed once, when the
 * module loads, so a change to the list reaches them without further edits. The list is exported
 * as well, since `days` is in neither table.
 */
interface Offer {
  reward: Pairs;
  /** Paid in the day to get it; else it's bought itself. */
  sum?: number;
  /** Which of the activities' goods. */
  goods?: number;
  /** What it would cost otherwise; of offers that follow each other, what the player has paid so far. */
  worth?: number;
  /**
   * Goes to a column of its own, `exReward`, and isn't merged into `reward`; without it the row
   * has an empty list.
   */
  extra?: Pairs;
  /** Instead of that of the activity. */
  label?: string;
  /** Where jade is bought. */
  jump?: Way;
}

interface Activity {
  /**
   * Has to be unique. Times ten it's also the base of the offers' ids, so if the next id is in
   * use, an eleventh offer would clash: 1001 * 10 + 11 is 10021, the first offer of 1002.
   */
  id: number;
  /**
   * Part of text keys: 'sums' leads to `activity.sums` and `activity.sums.about`, so a new name
   * needs new texts.
   */
  name: string;
  group: ActivityGroup;
  page: ActivityPage;
  part: LIMIT_AC_TYPE;
  /** How many days it runs before it begins anew, and how many of them can be paid in; then rewards can still be had. */
  days: readonly [whole: number, open: number];
  /**
   * A picture's name; without one the row has an empty string.
   */
  banner?: string;
  /** Its offers have a label, or a picture in its place. */
  label?: string;
  /**
   * The order counts: an offer's place gives its id and its background, so one put in the middle
   * renumbers those after it.
   */
  offers: readonly Offer[];
}

/**
 * `as const` keeps it a pair; a plain array would be `number[]`, which doesn't fit `days`.
 */
const DAILY = [1, 1] as const;

/**
 * The order here becomes `SortType`, whatever the ids are: 1006 stands last and gets 7. The
 * numbers in `goods` run from 1 to 14 through all activities without repeating, since offers that
 * are bought share one `RechType` and differ only by that number. An offer here has a `sum` or
 * `goods`, or neither if it's free, as the first of 1006.
 */
export const activities: readonly Activity[] = [
  {
    id: 1001,
    name: 'sums',
    group: ActivityGroup.Welfare,
    page: ActivityPage.Offer1,
    part: LIMIT_AC_TYPE.TYPE_1,
    days: DAILY,
    banner: 'bannerSums_png',
    offers: [
      {
        sum: 60,
        reward: [
          [ItemId.Jade, 30],
          [ItemId.SpeedUp1H, 2],
        ],
      },
      {
        sum: 300,
        reward: [
          [ItemId.Jade, 60],
          [ItemId.Summons, 2],
          [ItemId.RevivingTea, 2],
        ],
      },
      {
        sum: 980,
        reward: [
          [ItemId.Jade, 200],
          [ItemId.GoldenSummons, 2],
          [ItemId.SpeedUp8H, 1],
        ],
      },
      {
        sum: 1980,
        reward: [
          [ItemId.Jade, 400],
          [ItemId.LegendFragment, 2],
          [ItemId.GildedChest, 2],
        ],
      },
      {
        sum: 3280,
        reward: [
          [ItemId.Jade, 800],
          [ItemId.LegendFragment, 5],
          [ItemId.EmberStone, 3],
        ],
      },
    ],
  },
  {
    id: 1002,
    name: 'offers',
    group: ActivityGroup.Welfare,
    page: ActivityPage.Offer2,
    part: LIMIT_AC_TYPE.TYPE_2,
    days: DAILY,
    label: 'activity.offers.label',
    offers: [
      {
        goods: 1,
        reward: [
          [ItemId.Jade, 60],
          [ItemId.SpeedUp1H, 5],
          [ItemId.SpeedUp8H, 1],
        ],
        extra: [[ItemId.BronzeChest, 1]],
      },
      {
        goods: 2,
        reward: [
          [ItemId.Jade, 120],
          [ItemId.Summons, 5],
          [ItemId.GoldenSummons, 1],
        ],
        extra: [[ItemId.GildedChest, 1]],
      },
      {
        goods: 3,
        reward: [
          [ItemId.Jade, 300],
          [ItemId.GranaryChest, 20],
          [ItemId.TimberChest, 20],
          [ItemId.GoldChest, 20],
        ],
      },
    ],
  },
  {
    id: 1003,
    name: 'steps',
    group: ActivityGroup.Welfare,
    page: ActivityPage.Offer3,
    part: LIMIT_AC_TYPE.TYPE_3,
    days: [7, 7],
    offers: [
      {
        goods: 4,
        worth: 100,
        reward: [
          [ItemId.Jade, 60],
          [ItemId.PrimerOfWar, 30],
          [ItemId.RiceWine, 30],
        ],
      },
      {
        goods: 5,
        worth: 500,
        reward: [
          [ItemId.Jade, 300],
          [ItemId.EssenceOfWar, 10],
          [ItemId.OsmanthusWine, 10],
        ],
      },
      {
        goods: 6,
        worth: 2000,
        reward: [
          [ItemId.Jade, 680],
          [ItemId.TruthOfWar, 5],
          [ItemId.Nectar, 5],
        ],
      },
    ],
  },
  {
    id: 1004,
    name: 'habits',
    group: ActivityGroup.Welfare,
    page: ActivityPage.Offer4,
    part: LIMIT_AC_TYPE.TYPE_4,
    days: DAILY,
    label: 'activity.habits.label',
    offers: [
      {
        goods: 7,
        reward: [
          [ItemId.RevivingTea, 5],
          [ItemId.Jade, 10],
        ],
      },
      {
        goods: 8,
        reward: [
          [ItemId.ScrollOfWar, 2],
          [ItemId.Jade, 120],
        ],
      },
    ],
  },
  {
    id: 1009,
    name: 'bowl',
    group: ActivityGroup.Welfare,
    page: ActivityPage.TreasureBowl,
    part: LIMIT_AC_TYPE.TYPE_0,
    days: [3, 2],
    banner: 'treasureBowl_png',
    label: 'activity.bowl.label',
    offers: [
      {
        goods: 9,
        reward: [
          [ItemId.Jade, 150],
          [ItemId.SpeedUp8H, 1],
        ],
      },
      {
        goods: 10,
        reward: [
          [ItemId.Jade, 500],
          [ItemId.GoldenSummons, 2],
        ],
      },
      {
        goods: 11,
        reward: [
          [ItemId.Jade, 1000],
          [ItemId.LegendFragment, 3],
        ],
      },
    ],
  },
  {
    id: 1022,
    name: 'leap',
    group: ActivityGroup.LeapGifts,
    page: ActivityPage.LeapGift,
    part: LIMIT_AC_TYPE.TYPE_0,
    days: [7, 7],
    label: 'leapGift_png',
    offers: [
      {
        goods: 12,
        worth: 60,
        reward: [
          [ItemId.Jade, 60],
          [ItemId.SpeedUp8H, 1],
          [ItemId.Summons, 3],
        ],
      },
      {
        goods: 13,
        worth: 198,
        reward: [
          [ItemId.Jade, 300],
          [ItemId.GoldenSummons, 3],
          [ItemId.GildedChest, 3],
        ],
      },
      {
        goods: 14,
        worth: 648,
        reward: [
          [ItemId.Jade, 680],
          [ItemId.LegendFragment, 5],
          [ItemId.EmberStone, 2],
        ],
      },
    ],
  },
  {
    id: 1006,
    name: 'signIn',
    group: ActivityGroup.SupplyHall,
    page: ActivityPage.DailyRecharge,
    part: LIMIT_AC_TYPE.TYPE_0,
    days: DAILY,
    banner: 'activityLogins_png',
    label: 'activity.signIn.label',
    offers: [
      {
        label: 'activity.signIn.free',
        reward: [
          [ItemId.Jade, 10],
          [ItemId.SpeedUp1H, 1],
        ],
      },
      {
        sum: 60,
        jump: Way.GetJade,
        reward: [
          [ItemId.Summons, 2],
          [ItemId.Jade, 30],
        ],
      },
      {
        sum: 300,
        jump: Way.GetJade,
        reward: [
          [ItemId.GoldenSummons, 1],
          [ItemId.Jade, 80],
        ],
      },
      {
        sum: 980,
        jump: Way.GetJade,
        reward: [
          [ItemId.GoldenSummons, 2],
          [ItemId.GildedChest, 1],
          [ItemId.Jade, 200],
        ],
      },
    ],
  },
];

/**
 * Both tables ask here which page has the additional texts and the rule; on other pages those
 * columns are empty or 0.
 */
const isBowl = (page: ActivityPage): boolean => page === ActivityPage.TreasureBowl;

/**
 * All rows have the same `ActivityType`, even where offers are bought singly; how an offer is paid
 * for is told by its own row.
 */
const ActivitySwitch = activities.map(({ id, name, group, page, part, banner = '' }, i) => ({
  Id: id,
  IsMain: group,
  UIMaxType: page,
  UIMinType: part,
  UIThreeType: 0,
  ActivityId: id,
  ActivityType: ActivitySwitchType.DayRecharge,
  SortType: i + 1,
  UIMaxTitle: `activity.${name}`,
  UITwoTitle: isBowl(page) ? `activity.${name}.title` : '',
  Desc: `activity.${name}.about`,
  AcTypeBg: banner,
  RuleId: isBowl(page) ? 10_062 : 0,
}));

/**
 * The second offer of 1003 gets Id 10032, SumCash 0, RechIndex 5, TJMoney 500 and `offer_2_png`;
 * with three pictures in turn, a fourth offer has the first again. `label` is the activity's here,
 * so the offer's own stays in the rest, `offer`, and wins if present. Without `goods`, `RechType`
 * is 0 too and `SumCash` counts.
 */
const DayRecharge = activities.flatMap(({ id, name, page, label = '', offers }) =>
  offers.map(({ reward, sum = 0, goods = 0, worth = 0, extra = [], jump, ...offer }, i) => ({
    Id: id * 10 + i + 1,
    SwitchId: id,
    SumCash: sum,
    Reward: reward,
    RechType: goods > 0 ? RechType.DayOffer : 0,
    RechIndex: goods,
    TJMoney: worth,
    BG: `offer_${(i % 3) + 1}_png`,
    Lalel: offer.label ?? label,
    JumpData: jump ? [jump] : [],
    MoreDes: isBowl(page) ? `activity.${name}.more` : '',
    exReward: extra,
  })),
);

export const activityTables = { ActivitySwitch, DayRecharge };
