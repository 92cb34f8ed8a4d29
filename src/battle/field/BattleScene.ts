// What a battle tells those who show it. A battle that nobody watches runs just the same.
import type { Strike } from './Consts';
import type { FormationView } from './FormationView';
import type { View } from './View';

export interface BattleScene {
  joined(soldier: View): void;
  left(soldier: View): void;
  /** He runs away. */
  fled(soldier: View): void;
  /** A squad's health changed. */
  hurt(squad: FormationView): void;
  /** The last of its health is gone; `by` is the kind of troops whose charge it was, or -1. */
  beaten(squad: FormationView, by: number, x: number, y: number): void;
  struck(squad: FormationView, amount: number, strike: Strike): void;
  shot(archer: View, target: View): void;
  /** A leader begins to charge, and ends it. */
  charging(squad: FormationView, isCharging: boolean): void;
  /** A leader or soldier has come to the end of his opening move. */
  arrived(soldier: View): void;
  /** A leader says something; an empty text is anything that comes to his mind. */
  said(leader: View, text: string): void;
  /** A hero's skill: on each soldier of some squads, or at one place of the map. */
  blessed(soldier: View, effect: SkillEffect): void;
  cast(x: number, y: number, effect: SkillEffect): void;
  second(left: number): void;
  ended(isWon: boolean): void;
}

export interface SkillEffect {
  /** Animation and its action. */
  StartEff: string;
  StartAction: string;
  /** What stays on the soldier afterwards. */
  BodyEff: string;
}

const nothing = (): void => {};

export const NOBODY: BattleScene = {
  joined: nothing,
  left: nothing,
  fled: nothing,
  hurt: nothing,
  beaten: nothing,
  struck: nothing,
  shot: nothing,
  charging: nothing,
  arrived: nothing,
  said: nothing,
  blessed: nothing,
  cast: nothing,
  second: nothing,
  ended: nothing,
};
