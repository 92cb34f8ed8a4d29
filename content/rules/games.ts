// The games of the game hall: how often they may be played, what each level asks for and brings, and what ranks win.
import { ItemId } from '../../src/protocol/samples/items';
import { MiniGameType } from '../../src/types/cdef/screens';

type Prize = readonly (readonly [item: number, amount: number])[];

const prize = (level: number): Prize => [
  [ItemId.GameLantern, 10 * level],
  [ItemId.Jade, 10 * level],
  [ItemId.SpeedUp1H, level],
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
      [ItemId.GameLantern, 200],
      [ItemId.Jade, 300],
      [ItemId.Summons, 5],
    ],
  ],
  [
    2,
    2,
    [
      [ItemId.GameLantern, 150],
      [ItemId.Jade, 200],
      [ItemId.Summons, 3],
    ],
  ],
  [
    3,
    3,
    [
      [ItemId.GameLantern, 120],
      [ItemId.Jade, 150],
      [ItemId.Summons, 2],
    ],
  ],
  [
    4,
    10,
    [
      [ItemId.GameLantern, 80],
      [ItemId.Jade, 100],
    ],
  ],
  [
    11,
    50,
    [
      [ItemId.GameLantern, 40],
      [ItemId.Jade, 50],
    ],
  ],
];

const CircusTroupeRank = CircusTroupe.flatMap(({ Id: GameId }) =>
  RANKS.map(([MinNum, MaxNum, Award], i) => ({ Id: GameId * 100 + i + 1, GameId, MinNum, MaxNum, Award })),
);

export const gameTables = { CircusTroupe, CircusTroupeRank };
