// Contests of the week: the best ruler of five days, the strongest, the mightiest in three ways, and the war for fortresses.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import { award, type Pairs } from '../rules/award';
import { type Activity, type Columns, type Feat, TOP_KING } from './form';

const [LORD, STRONGEST, MIGHTIEST, FORTRESSES] = [2801, 2802, 2803, 2804];
const RANKED = { RankShowUsers: 50, RankActUsers: 100 };

/** What each day asks for, and what it's worth. */
const DAYS: readonly { readonly [Name in Feat]?: number }[] = [
  { train: 5, merge: 3 },
  { research: 60, hurry: 5 },
  { recruit: 20 },
  { advance: 20, duel: 20 },
  { train: 3, recruit: 10, research: 30, donate: 10 },
];

export const activities: readonly Activity[] = [
  {
    id: LORD,
    page: ActivityPage.BestRuler10,
    family: ActivitySwitchType.BestOwner,
    name: 'activity.lord',
    days: [0, DAYS.length, 7],
    scores: DAYS,
    ranked: [0, ...DAYS.map((_, i) => i + 1)],
    columns: {
      AcTypeBg: 'activityLord_png',
      RuleId: 10_082,
      RankShowUsers: 10,
      RankActUsers: 100,
      ShowAward: [ItemId.Jade, ItemId.GoldenSummons, ItemId.BronzeChest],
    },
  },
  {
    id: STRONGEST,
    page: ActivityPage.PowerRank,
    family: ActivitySwitchType.Power,
    name: 'activity.strongest',
    columns: {
      AcTypeBg: 'activityStrongest_png',
      MainIcon: 'activityStrongest_sign_png',
      RuleId: 10_083,
      ...RANKED,
    },
  },
  {
    id: MIGHTIEST,
    page: ActivityPage.TopKing,
    family: TOP_KING,
    name: 'activity.topKing',
    columns: {
      AcTypeBg: 'activityTopKing_png',
      MainIcon: 'activityTopKing_sign_png',
      RuleId: 10_084,
      ...RANKED,
    },
  },
  {
    id: FORTRESSES,
    page: ActivityPage.Fortresses,
    family: ActivitySwitchType.QZBL,
    name: 'activity.fortresses',
    scores: [{ seize: 1 }, { hold: 1 }],
    columns: { AcTypeBg: 'activityFortresses_png', MainIcon: 'activityFortresses_sign_png', RuleId: 10_085 },
  },
];

/** A row for each value, numbered from a hundred times the activity's own number. */
const rows = (
  activity: number,
  first: number,
  goals: readonly (readonly [value: number, reward: Pairs])[],
  more: Columns,
): Columns[] =>
  goals.map(([Value, Reward], i) => ({
    Id: activity * 100 + first + i,
    SwitchId: activity,
    Value,
    Reward,
    ...more,
  }));

/** Shares of the greatest reward for the first places. */
const PLACES = [
  [1, 1, 1],
  [2, 2, 0.8],
  [3, 3, 0.6],
  [4, 10, 0.4],
  [11, 50, 0.2],
] as const;
const places = (activity: number, jade: number, more: Columns = {}): Columns[] =>
  PLACES.map(([MinNum, MaxNum, share]) => ({
    SwitchId: activity,
    MinNum,
    MaxNum,
    ...more,
    Award: award(ItemId.Jade, jade * share, ItemId.GoldenSummons, Math.ceil(10 * share)),
  }));
const numbered = (list: readonly Columns[]): Columns[] => list.map((row, i) => ({ Id: i + 1, ...row }));

const BestOwner = DAYS.flatMap((feats, day) =>
  Object.entries(feats).map(([feat, worth]) => ({
    SwitchId: LORD,
    Stage: day + 1,
    Day: day + 1,
    EndDay: day + 1,
    Lab: `activity.day.${day + 1}`,
    Dsc: `activity.lord.${day + 1}`,
    Title: `task.${feat}`,
    Des_2: 'activity.lord.each',
    Score: [['', worth]],
  })),
);

const BestOwnerScoreAward = DAYS.flatMap((_, day) =>
  rows(
    LORD,
    day * 10 + 1,
    [
      [30, award(ItemId.SpeedUp1H, 2)],
      [100, award(ItemId.Summons, 2, ItemId.Gold, 20_000)],
      [300, award(ItemId.Jade, 60, ItemId.BronzeChest, 1)],
      [800, award(ItemId.GoldenSummons, 1, ItemId.Jade, 120)],
    ],
    { Stage: day + 1, BG: 'activity.queen.goal' },
  ),
);

/** Power to reach; the mightiest are asked for more than the strongest, and for less where only a part counts. */
const POWER = [2000, 10_000, 50_000, 200_000];
const POWER_REWARDS = [
  award(ItemId.SpeedUp1H, 3),
  award(ItemId.Summons, 3, ItemId.Jade, 30),
  award(ItemId.SpeedUp8H, 1, ItemId.Jade, 80),
  award(ItemId.GoldenSummons, 2, ItemId.GildedChest, 1),
];
const powerGoals = (factor: number) =>
  POWER.map((value, i) => [value * factor, POWER_REWARDS[i] ?? []] as const);

const ActivityPowerScoreAward = [
  ...rows(STRONGEST, 1, powerGoals(1), { Type: 0, BG: 'activity.power.goal' }),
  ...[2, 0.5, 0.2].flatMap((factor, Type) =>
    rows(MIGHTIEST, Type * 10 + 1, powerGoals(factor), { Type, BG: 'activity.power.goal' }),
  ),
];

const QZBL = [
  [1, 3, 6, 10],
  [10, 60, 180, 480],
].flatMap((needs, kind) =>
  needs.map((Ok, i) => ({
    // Their order, not their number, says how they are listed.
    Id: FORTRESSES * 100 + kind * 10 + needs.length - i,
    SwitchId: FORTRESSES,
    Type: kind + 1,
    Ok,
    Order: i + 1,
    Txt: `activity.fortresses.${kind + 1}`,
    Award: POWER_REWARDS[i] ?? [],
  })),
);

export const tables = {
  BestOwner: numbered(BestOwner),
  BestOwnerScoreAward,
  BestOwnerRankAward: numbered([...places(LORD, 200, { Type: 1 }), ...places(LORD, 1000, { Type: 2 })]),
  ActivityPowerScoreAward,
  ActivityPowerRankAward: numbered([...places(STRONGEST, 800), ...places(MIGHTIEST, 800)]),
  QZBL,
};
