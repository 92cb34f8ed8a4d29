// What the dragon's visit brings: for damage, by luck, by rank, and at the alliance's auction afterwards.
import { award, type Pairs } from './award';

const JADE = 420001;
const SUMMONS = 110019;
const RARE_SUMMONS = 110020;
const MEDALS = 400011;
const SPEED_UP = 100014;
const CHEST = 120012;
const PEACE = 130004;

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
  ...{ Id: i + 1, MinNum, MaxNum },
  Award: award(JADE, jade, MEDALS, medals),
}));

/** Who slays one has its treasure. */
const DragonComingLuckyAward = [
  { Id: 1, Title: 'dragon.luck.young', Desc: 'dragon.luck.young.text', Reward: award(SPEED_UP, 3) },
  {
    ...{ Id: 2, Title: 'dragon.luck.old', Desc: 'dragon.luck.old.text' },
    Reward: award(RARE_SUMMONS, 5, CHEST, 3),
  },
];

/** What alliances bid for after the visit: something else each day of the week, from Sunday on. */
const TREASURES = [110020, 100015, 120012, 110034, 110070, 110020, 210003];
const GangAuction = TREASURES.map((treasure, Week) => ({
  ...{ Id: Week + 1, Sort: 1, Week },
  ShopItem: award(treasure, 1, SUMMONS, 10, JADE, 300, SPEED_UP, 10, PEACE, 3),
}));

export const bossTables = {
  DragonComingScoreAward,
  DragonComingRankAward,
  DragonComingLuckyAward,
  GangAuction,
};
