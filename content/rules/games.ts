// The games of the game hall: how often they may be played, what each level asks for and brings, and what ranks win.
import { MiniGameType } from '../../src/types/cdef/screens';

const JADE = 420001;
const SPEED_UP = 100014;
/** Game lanterns, which the hall's own shop takes. */
const LANTERN = 400009;
const HERO_CALL = 110019;

type Prize = readonly (readonly [item: number, amount: number])[];

const prize = (level: number): Prize => [
  [LANTERN, 10 * level],
  [JADE, 10 * level],
  [SPEED_UP, level],
];

const common = { Free: 2, Play: 5, Days: 1, Rewards: [1, 2, 3].map(prize) };

const CircusTroupe = [
  /** Pairs of cards that are found in time. */
  { Id: 1, ...common, Type: MiniGameType.TYPE_1, Name: 'game.1', Dsc: 'game.about.1', Lev: [5, 10, 15] },
  /** Points. */
  { Id: 2, ...common, Type: MiniGameType.TYPE_2, Name: 'game.2', Dsc: 'game.about.2', Lev: [400, 900, 1500] },
];

const RANKS: readonly (readonly [first: number, last: number, award: Prize])[] = [
  [
    1,
    1,
    [
      [LANTERN, 200],
      [JADE, 300],
      [HERO_CALL, 5],
    ],
  ],
  [
    2,
    2,
    [
      [LANTERN, 150],
      [JADE, 200],
      [HERO_CALL, 3],
    ],
  ],
  [
    3,
    3,
    [
      [LANTERN, 120],
      [JADE, 150],
      [HERO_CALL, 2],
    ],
  ],
  [
    4,
    10,
    [
      [LANTERN, 80],
      [JADE, 100],
    ],
  ],
  [
    11,
    50,
    [
      [LANTERN, 40],
      [JADE, 50],
    ],
  ],
];

const CircusTroupeRank = CircusTroupe.flatMap(({ Id: GameId }) =>
  RANKS.map(([MinNum, MaxNum, Award], i) => ({ Id: GameId * 100 + i + 1, GameId, MinNum, MaxNum, Award })),
);

export const gameTables = { CircusTroupe, CircusTroupeRank };
