// The activities that the stand-in server runs, and when. Those that follow what a player pays have offers.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { RechType } from '../../src/protocol/supplement/numbers';
import { ActivityGroup, ActivityPage } from '../../src/types/activities';
import { LIMIT_AC_TYPE } from '../../src/types/shops';

const JADE = 420001;

type Pairs = readonly (readonly [item: number, amount: number])[];

interface Offer {
  reward: Pairs;
  /** Paid in the day to get it; else it's bought itself. */
  sum?: number;
  /** Which of the activities' goods. */
  goods?: number;
  /** What it would cost otherwise; of offers that follow each other, what the player has paid so far. */
  worth?: number;
  extra?: Pairs;
  /** Instead of that of the activity. */
  label?: string;
  /** Row of table NewJump: where jade is bought. */
  jump?: number;
}

interface Activity {
  id: number;
  name: string;
  group: ActivityGroup;
  page: ActivityPage;
  part: LIMIT_AC_TYPE;
  /** How many days it runs before it begins anew, and how many of them can be paid in; then rewards can still be had. */
  days: readonly [whole: number, open: number];
  banner?: string;
  /** Its offers have a label, or a picture in its place. */
  label?: string;
  offers: readonly Offer[];
}

const DAILY = [1, 1] as const;
const BUY_JADE = 40_032;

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
          [JADE, 30],
          [100014, 2],
        ],
      },
      {
        sum: 300,
        reward: [
          [JADE, 60],
          [110019, 2],
          [130004, 2],
        ],
      },
      {
        sum: 980,
        reward: [
          [JADE, 200],
          [110020, 2],
          [100015, 1],
        ],
      },
      {
        sum: 1980,
        reward: [
          [JADE, 400],
          [110034, 2],
          [120012, 2],
        ],
      },
      {
        sum: 3280,
        reward: [
          [JADE, 800],
          [110034, 5],
          [110070, 3],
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
          [JADE, 60],
          [100014, 5],
          [100015, 1],
        ],
        extra: [[120011, 1]],
      },
      {
        goods: 2,
        reward: [
          [JADE, 120],
          [110019, 5],
          [110020, 1],
        ],
        extra: [[120012, 1]],
      },
      {
        goods: 3,
        reward: [
          [JADE, 300],
          [120001, 20],
          [120002, 20],
          [120004, 20],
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
          [JADE, 60],
          [110026, 30],
          [110021, 30],
        ],
      },
      {
        goods: 5,
        worth: 500,
        reward: [
          [JADE, 300],
          [110028, 10],
          [110023, 10],
        ],
      },
      {
        goods: 6,
        worth: 2000,
        reward: [
          [JADE, 680],
          [110030, 5],
          [110025, 5],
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
          [130004, 5],
          [JADE, 10],
        ],
      },
      {
        goods: 8,
        reward: [
          [110041, 2],
          [JADE, 120],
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
          [JADE, 150],
          [100015, 1],
        ],
      },
      {
        goods: 10,
        reward: [
          [JADE, 500],
          [110020, 2],
        ],
      },
      {
        goods: 11,
        reward: [
          [JADE, 1000],
          [110034, 3],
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
          [JADE, 60],
          [100015, 1],
          [110019, 3],
        ],
      },
      {
        goods: 13,
        worth: 198,
        reward: [
          [JADE, 300],
          [110020, 3],
          [120012, 3],
        ],
      },
      {
        goods: 14,
        worth: 648,
        reward: [
          [JADE, 680],
          [110034, 5],
          [110070, 2],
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
          [JADE, 10],
          [100014, 1],
        ],
      },
      {
        sum: 60,
        jump: BUY_JADE,
        reward: [
          [110019, 2],
          [JADE, 30],
        ],
      },
      {
        sum: 300,
        jump: BUY_JADE,
        reward: [
          [110020, 1],
          [JADE, 80],
        ],
      },
      {
        sum: 980,
        jump: BUY_JADE,
        reward: [
          [110020, 2],
          [120012, 1],
          [JADE, 200],
        ],
      },
    ],
  },
];

const isBowl = (page: ActivityPage): boolean => page === ActivityPage.TreasureBowl;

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
