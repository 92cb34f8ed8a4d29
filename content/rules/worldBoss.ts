// What the dragon's visit brings: for damage, by luck, by rank, and at the alliance's auction afterwards.
import { ItemId } from '../../src/protocol/samples/items';
import { award, type Pairs } from './award';

const BOXES: readonly (readonly [damage: number, reward: Pairs])[] = [
  [2000, award(ItemId.ImperialMedal, 100, ItemId.SpeedUp1H, 2)],
  [10_000, award(ItemId.ImperialMedal, 200, ItemId.Summons, 3)],
  [50_000, award(ItemId.ImperialMedal, 300, ItemId.Jade, 100, ItemId.GildedChest, 1)],
  [200_000, award(ItemId.ImperialMedal, 500, ItemId.Jade, 300, ItemId.GoldenSummons, 2)],
];

const DragonComingScoreAward = BOXES.map(([Value, Reward], i) => ({ Id: i + 1, Value, Reward }));

const RANKS: readonly (readonly [first: number, last: number, jade: number, medals: number])[] = [
  [1, 1, 800, 2000],
  [2, 2, 600, 1500],
  [3, 3, 400, 1200],
  [4, 10, 200, 800],
  [11, 50, 100, 400],
];

const DragonComingRankAward = RANKS.map(([MinNum, MaxNum, jade, medals], i) => ({
  Id: i + 1,
  MinNum,
  MaxNum,
  Award: award(ItemId.Jade, jade, ItemId.ImperialMedal, medals),
}));

/** Who slays one has its treasure. */
const DragonComingLuckyAward = [
  { Id: 1, Title: 'dragon.luck.young', Desc: 'dragon.luck.young.text', Reward: award(ItemId.SpeedUp1H, 3) },
  {
    Id: 2,
    Title: 'dragon.luck.old',
    Desc: 'dragon.luck.old.text',
    Reward: award(ItemId.GoldenSummons, 5, ItemId.GildedChest, 3),
  },
];

/** What is sold by auction, its first price in jade and the one that buys it at once; 0 is none. */
export const LOTS: readonly (readonly [thing: Pairs[number], first: number, buy: number])[] = [
  [[ItemId.GoldenSummons, 5], 400, 900],
  [[ItemId.CasketOfChoice, 1], 300, 0],
  [[ItemId.SpeedUp8H, 10], 0, 2500],
  [[ItemId.GildedChest, 3], 500, 1400],
  [[ItemId.EmberStone, 8], 200, 600],
  [[ItemId.DragonMail, 1], 1000, 3000],
];

const WEEKDAYS = 7;
/** What alliances bid for after the visit, by the day of the week. */
const GangAuction = Array.from({ length: WEEKDAYS }, (_, Week) => ({
  Id: Week + 1,
  Sort: 1,
  Week,
  ShopItem: LOTS.map(([thing]) => thing),
}));

export const bossTables = {
  DragonComingScoreAward,
  DragonComingRankAward,
  DragonComingLuckyAward,
  GangAuction,
};
