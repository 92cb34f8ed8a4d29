// Draws what units do, as seen from all sides.
import type { Picture } from '../../art/Picture';
import type { Made } from '../../build/step';
import { render } from '../figures/render';
import type { Action, Unit } from './Unit';

/** Degrees that a figure is turned, by the number of its direction: from looking at us (1) to looking away (5). */
export const DRAWN = { 1: 0, 2: 45, 3: 90, 4: 135, 5: 180 } as const;

type Frames = Record<keyof typeof DRAWN, Picture[]>;

async function drawFrames({ view }: Unit, { frames, pose }: Action): Promise<Frames> {
  const poses = Array.from({ length: frames }, (_, i) => pose(i / frames));
  const drawn = Object.entries(DRAWN).map(async ([direction, turn]) => {
    const pictures = await Promise.all(poses.map((solids) => render(solids, { ...view, turn })));
    return [direction, pictures] as const;
  });
  return Object.fromEntries(await Promise.all(drawn)) as Frames;
}

export async function eachAction(
  units: Record<number, Unit>,
  make: (id: string, action: string, frames: Frames) => Promise<Made[]>,
): Promise<Made[]> {
  const made = Object.entries(units).flatMap(([id, unit]) =>
    Object.entries(unit.actions).map(async ([name, action]) =>
      make(id, name, await drawFrames(unit, action)),
    ),
  );
  return (await Promise.all(made)).flat();
}
