// Draws what units do, as seen from all sides.
import type { Part } from '../../build/part';
import { type LatePicture, posed } from '../movie';
import type { Unit } from './Unit';

/** Degrees that a figure is turned, by the number of its direction: from looking at us (1) to looking away (5). */
export const DRAWN = { 1: 0, 2: 45, 3: 90, 4: 135, 5: 180 } as const;

type Seen = Record<keyof typeof DRAWN, LatePicture[]>;

export const eachAction = (
  units: Record<number, Unit>,
  make: (id: string, action: string, frames: Seen) => Part,
): Part[] =>
  Object.entries(units).flatMap(([id, { view, actions }]) =>
    Object.entries(actions).map(([name, action]) => {
      const seen = Object.entries(DRAWN).map(([side, turn]) => [side, posed(action, { ...view, turn })]);
      return make(id, name, Object.fromEntries(seen) as Seen);
    }),
  );
