// The kingdom at dusk: a walled city under limestone peaks, mirrored in its moat. The login screen pans over it.
import type { Picture } from '../Picture';
import { newId } from '../paint';
import { city } from './city';
import { air, bank, bridge, moat, pine } from './foreground';
import { mountains } from './mountains';
import { sky } from './sky';

export function dusk(width: number, height: number): Picture {
  const gate = width / 2;
  const wallTop = height * 0.655;
  // The wall is 190 high, so the water hides its last 4 and no gap shows between them.
  const water = wallTop + 186;
  const world = newId();
  // The moat uses the group by its id and so must stay outside it: a group that used itself would
  // be a circular reference. Later parts cover earlier ones.
  const svg = [
    `<g id="${world}">`,
    sky(width, height, { x: gate + 150, y: wallTop - 372 }),
    mountains(width, wallTop - 24),
    city(width, gate, wallTop),
    '</g>',
    moat(width, water, height, world),
    bridge(gate, water - 2, height),
    bank(width, gate, height - 190, height),
    pine(gate - 345, height - 96, 1.35, 1, 3),
    pine(gate + 350, height - 84, 1.5, -1, 31),
    pine(gate - 620, height - 90, 1.2, -1, 57),
    pine(gate + 640, height - 96, 1.25, 1, 83),
    air(width, gate, height),
  ].join('');
  return { w: width, h: height, svg };
}
