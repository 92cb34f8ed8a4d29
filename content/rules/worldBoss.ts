// What the dragon's visit brings: for damage, by luck, by rank, and at the alliance's auction afterwards.
import { award, type Pairs } from './award';

const JADE = 420001;
const SUMMONS = 110019;
const RARE_SUMMONS = 110020;
const MEDALS = 400011;
const SPEED_UP = 100014;
const CHEST = 120012;

const BOXES: readonly (readonly [damage: number, reward: Pairs])[] = [
  [2000, award(MEDALS, 100, SPEED_UP, 2)],
  [10_000, award(MEDALS, 200, SUMMONS, 3)],
  [50_000, award(MEDALS, 300, JADE, 100, CHEST, 1)],
  [200_000, award(MEDALS, 500, JADE, 300, RARE_SUMMONS, 2)],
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
  Award: award(JADE, jade, MEDALS, medals),
}));

/** Who slays one has its treasure. */
const DragonComingLuckyAward = [
  { Id: 1, Title: 'dragon.luck.young', Desc: 'dragon.luck.young.text', Reward: award(SPEED_UP, 3) },
  { Id: 2, Title: 'dragon.luck.old', Desc: 'dragon.luck.old.text', Reward: award(RARE_SUMMONS, 5, CHEST, 3) },
];

/** What is sold by auction, its first price in jade and the one that buys it at once; 0 is none. */
export const LOTS: readonly (readonly [thing: Pairs[number], first: number, buy: number])[] = [
  [[RARE_SUMMONS, 5], 400, 900],
  [[130005, 1], 300, 0],
  [[100015, 10], 0, 2500],
  [[CHEST, 3], 500, 1400],
  [[110070, 8], 200, 600],
  [[210003, 1], 1000, 3000],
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
