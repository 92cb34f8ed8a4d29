// The kinds of troops. One soldier is worth a little more than two of the level below, since two make one.
import { ArmType } from '../../src/protocol/records/battle';

interface Troops {
  type: ArmType;
  /** Of one soldier, at the first level. */
  health: number;
  defence: number;
  /** Against the balance of the others. */
  attack: number;
  speed: number;
  /** What he can carry: so much gold, or a fiftieth of it in grain. */
  weight: number;
  /** Its pictures: `Army_101_stand` … */
  look: number;
}

export const troops: readonly Troops[] = [
  { type: ArmType.Infantry, health: 410, defence: 103, attack: 1.04, speed: 10, weight: 10_000, look: 101 },
  { type: ArmType.Cavalry, health: 400, defence: 100, attack: 1.1, speed: 15, weight: 6000, look: 201 },
  { type: ArmType.Long, health: 385, defence: 97, attack: 1.18, speed: 9, weight: 7500, look: 301 },
];

/** Up to this area all guards are on foot, and so are nearly all who fight them. */
export const ON_FOOT = 6;

export const troopRow = (type: ArmType, level: number): number => (type + 1) * 1000 + level;

/** Of a soldier against those of the level below. */
export const WORTH = 2.2;
/** The more soldiers strike, the less each of them counts: numbers weigh by this power. */
const NUMBERS = 7 / 4;
/**
 * Strength of a blow beside health, by level. Armies grow with the level of their soldiers, and large ones would take
 * minutes to beat each other; with these an even fight lasts half a minute to three quarters.
 */
const BLOWS = [0.44, 0.43, 0.58, 0.71, 0.94, 1.12, 1.34, 1.5];

export function strengthOf({ health, defence, attack, speed }: Troops, level: number) {
  const [first = 1, blow = first] = [BLOWS[0], BLOWS[level - 1]];
  const grown = Math.sqrt((WORTH ** (NUMBERS * (level - 1)) * first) / blow);
  return {
    Hp: Math.round(health * grown),
    Att: Math.round(blow * Math.sqrt(health * defence) * grown * attack),
    Def: Math.round(defence * grown),
    Speed: speed + Math.floor(level / 3),
  };
}
