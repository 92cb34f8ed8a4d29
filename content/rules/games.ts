// The games of the game hall: how often they may be played, and what each level asks for and brings.
import { MiniGameType } from '../../src/types/cdef/screens';

const JADE = 420001;
const SPEED_UP = 100014;

const prize = (level: number): readonly [item: number, amount: number][] => [
  [JADE, 10 * level],
  [SPEED_UP, level],
];

const common = { Free: 2, Play: 5, Days: 1, Rewards: [1, 2, 3].map(prize) };

const CircusTroupe = [
  /** Pairs of cards that are found in time. */
  { ...common, Id: 1, Type: MiniGameType.TYPE_1, Name: 'game.1', Dsc: 'game.about.1', Lev: [4, 8, 12] },
  /** Points. */
  { ...common, Id: 2, Type: MiniGameType.TYPE_2, Name: 'game.2', Dsc: 'game.about.2', Lev: [200, 400, 600] },
];

export const gameTables = { CircusTroupe };
