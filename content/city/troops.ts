// The kinds of troops. Each level is worth a little more than two of the level below, since two make one.
import { ArmType } from '../../src/protocol/records/battle';

interface Troops {
  type: ArmType;
  /** Of one soldier, at the first level. */
  health: number;
  defence: number;
  /** Against the balance of the others. */
  attack: number;
  speed: number;
  weight: number;
  /** Its pictures: `Army_101_stand` … */
  look: number;
}

export const troops: readonly Troops[] = [
  { type: ArmType.Infantry, health: 480, defence: 120, attack: 0.95, speed: 10, weight: 20, look: 101 },
  { type: ArmType.Cavalry, health: 400, defence: 100, attack: 1, speed: 15, weight: 12, look: 201 },
  { type: ArmType.Long, health: 320, defence: 80, attack: 1.1, speed: 9, weight: 15, look: 301 },
];

export const troopRow = (type: ArmType, level: number): number => (type + 1) * 1000 + level;

/** Health and defence grow together by this share a level; attack keeps the balance that lets squads last a while. */
const GROWTH = 1.35;
const BALANCE = 5;

export function strengthOf({ health, defence, attack, speed }: Troops, level: number) {
  const grown = GROWTH ** (level - 1);
  return {
    Hp: Math.round(health * grown),
    Att: Math.round(BALANCE * Math.sqrt(health * defence) * grown * attack),
    Def: Math.round(defence * grown),
    Speed: speed + Math.floor(level / 3),
  };
}
