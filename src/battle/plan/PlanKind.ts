// What sets the plans for one kind of battle or march apart from others.
import type { BattleInfo, CollectType, Point } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import type { Odds } from './estimate';
import type { Pool } from './pools';

/** Pairs of [kind of troops, amount]. */
export type Enemies = readonly (readonly number[])[];

/** What the window has when the player sends his troops off. */
export interface Planned {
  info: BattleInfo;
  power: number;
  /** Of a team that is kept: its talents and name. */
  talents: number;
  name: string;
  rentedHero: string;
}

export interface Field {
  type: CollectType;
  left: number;
  /** By somebody who must be driven off first. */
  isHeld?: boolean;
}

/** `More`: what whoever opens the window hands on besides the target. */
export interface PlanKind<Target = unknown, More = unknown> {
  title: TextKey | 0;
  /** Some targets have a title of their own; 0 is none. */
  titleOf?(target: Target, more: More): TextKey | 0;
  /** The button, when it isn't "To battle". */
  button?: TextKey;
  /** Whom the player fights; his strength is compared with theirs. */
  enemies?(target: Target, more: More): Enemies;
  /** What strengthens the enemy beside his troops. */
  enemyLead?(target: Target): number;
  /** The most troops that the place takes; without it what the heroes can lead counts. */
  capacity?(target: Target): number | null;
  /** For how many the place still has room; null isn't known. */
  room?(target: Target): number | null;
  /** Asks how many others are there already: when the answer comes, fewer may go. */
  askRoom?(target: Target): void;
  /** Where the march goes. */
  goal?(target: Target): Point | null;
  /** What is gathered there. */
  field?(target: Target): Field | null;
  /** What the player has kept for it. */
  kept?(target: Target): BattleInfo | null;
  /** Whom it may take; without it those who wait in the city. `capacity`: how many can go. */
  pool?(kept: BattleInfo | null, capacity: number): Pool;
  /** Soldiers come with the heroes, the best of each kind: none of the city's. */
  isLent?: true;
  /** Soldiers for all battles of this kind together. */
  reserve?(): { left: number; most: number };
  /** Asks how many the heroes lead, where it's another number than in the world. */
  askCapacity?(heroes: number[]): void;
  /** Who led last time. */
  lastHeroes?(): readonly number[];
  /** Allies' heroes may be hired for it. */
  hires?: true;
  /** Kept for battles of any kind, with a name and talents of its own. */
  isTeam?: true;
  /** Heroes that are out may be planned, too. */
  plansOnly?: boolean;
  /** Of troops that will fight on their own: what is said while some of them are out. */
  alone?: Odds.GroupIncomplete | Odds.HuntIncomplete;
  /** What is said while nobody is chosen. */
  nobody?: TextKey;
  /** It is meant to look hopeless. */
  isStory?(target: Target): boolean;
  /** Text of what forbids it; 0 is nothing. */
  fault?(target: Target, more: More): TextKey | 0;
  /** Text of what the player should think over; 0 is nothing. `march`: seconds until they are there. */
  doubt?(target: Target, march: number): TextKey | 0;
  /** True closes the window; else the server's answer does. */
  send(planned: Planned, target: Target, more: More): boolean;
}
