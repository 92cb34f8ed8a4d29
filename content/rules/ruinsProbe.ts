// The trial at the ruins: which armies come, wave after wave, and what it brings to withstand them.
import { ItemId } from '../../src/protocol/samples/items';
import { award } from './award';

const WAVES = 20;
/** Rows of the troops that take turns. */
const TROOPS = [2000, 3000, 1000];
const RuinsProbe = Array.from({ length: WAVES }, (_, i) => {
  const rank = 1 + Math.floor((i + 1) / TROOPS.length);
  return { Id: i + 1, Step: i + 1, Mons: award((TROOPS[i % TROOPS.length] ?? 0) + rank, 4 + 2 * (i + 1)) };
});

/** `PS` points of the player's own, and `GS` of his alliance. */
const GOALS = [
  [30, 30, award(ItemId.SpeedUp1H, 3)],
  [150, 300, award(ItemId.Summons, 3)],
  [450, 900, award(ItemId.Jade, 150)],
  [1050, 2100, award(ItemId.GoldenSummons, 3)],
  [2100, 4200, award(ItemId.GildedChest, 5)],
] as const;

const RANKS = [
  [1, 1, 800],
  [2, 2, 600],
  [3, 3, 450],
  [4, 10, 250],
  [11, 50, 100],
] as const;

/** Of players, and of alliances. */
const TYPES = [1, 2];

export const ruinsTables = {
  RuinsProbe,
  RuinsProbeScoreAward: GOALS.map(([PS, GS, Award], i) => ({ Id: i + 1, Award, PS, GS })),
  RuinsProbeRankAward: TYPES.flatMap((Type) =>
    RANKS.map(([MinNum, MaxNum, jade], i) => ({
      Id: 10 * Type + i,
      Type,
      MinNum,
      MaxNum,
      Award: award(ItemId.Jade, jade / Type),
    })),
  ),
};
