// What the card of the emperor's city, of one of its towers or of a famous city says, and what can be done there.
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { TextKey } from '#ui/bindings/texts';
import type { Action } from './ObjectCard';

export interface Seat {
  isWar: boolean;
  /** Text id. */
  title: TextKey;
  lines: readonly [string, string];
  /** How much of it its holder has won. */
  wins?: { now: number; needed: number } | null;
  /** What its countdown says, and until when; nothing without an end. */
  countdown(): { text: TextKey; end: number } | null;
  actions: readonly (Action | null)[];
}

/** A card that shows one of them. */
export interface Seats {
  /** Null until the server has told. */
  of(unit: WorldMapUnitData): Seat | null;
  ask(unit: WorldMapUnitData): void;
}
