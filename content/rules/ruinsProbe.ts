// The trial at the ruins: which armies come, wave after wave, and what it brings to withstand them.
import { award } from './award';

const JADE = 420001;
const SUMMONS = 110019;
const RARE_SUMMONS = 110020;
const SPEED_UP = 100014;
const CHEST = 120012;

const WAVES = 20;
/** Rows of the troops that take turns. */
const TROOPS = [2000, 3000, 1000];
const RuinsProbe = Array.from({ length: WAVES }, (_, i) => {
  const rank = 1 + Math.floor((i + 1) / TROOPS.length);
  return { Id: i + 1, Step: i + 1, Mons: award((TROOPS[i % TROOPS.length] ?? 0) + rank, 4 + 2 * (i + 1)) };
});

/** `PS` points of the player's own, and `GS` of his alliance. */
const GOALS = [
  [30, 30, award(SPEED_UP, 3)],
  [150, 300, award(SUMMONS, 3)],
  [450, 900, award(JADE, 150)],
  [1050, 2100, award(RARE_SUMMONS, 3)],
  [2100, 4200, award(CHEST, 5)],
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
      Award: award(JADE, jade / Type),
    })),
  ),
};
