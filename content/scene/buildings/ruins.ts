// What time has left of a building.
import type { Vector } from '../../movies/figures/vectors';
import { bar, DARK_WOOD } from '../parts';
import { BLOSSOM, lump, rock, tree } from '../props';
import { box, type Face } from '../render/faces';
import { blocks, earth, plain } from '../render/materials';
import { yard } from './houses';

/** What a building is before it's repaired; `side` in tiles. */
export function ruin(side: number): Face[] {
  const size = side * 80;
  const old = blocks('#a59a94', { w: 14, h: 8 });
  // Half the plot less a margin of 8: 32 for side 1 and 72 for side 2. Walls, beams and plants are
  // placed in shares of it.
  const part = size / 2 - 8;
  // Unequal factors for x and z scatter the rocks without chance, so they lie in the same places
  // each time; 0.8 keeps x and z within 25.6 of the middle for side 1.
  const place = (i: number): Vector => [Math.sin(i * 2.4) * part * 0.8, 2, Math.cos(i * 1.7) * part * 0.8];
  // There are 6 rocks for side 1 and 9 for side 2, with sizes from 5 to 11 that jump about: 5, 10,
  // 8, 6, 11.
  return [
    ...yard(size, earth('#8f8a5c'), 2),
    ...box({ at: [0, 2, -part], size: [part * 1.5, 26, 8] }, old),
    ...box({ at: [-part, 2, -part * 0.3], size: [8, 17, part * 1.3] }, old),
    ...box({ at: [part * 0.6, 2, -part * 0.9], size: [20, 44, 20] }, old),
    ...Array.from({ length: 3 + side * 3 }, (_, i) => rock(place(i), 5 + ((i * 5) % 7), i)).flat(),
    ...[0.2, -0.3].flatMap((x, i) =>
      bar(
        [
          [part * x, 2, part * 0.2],
          [part * (x + 0.5), 24 - i * 9, -part * 0.5],
        ],
        3,
        DARK_WOOD,
      ),
    ),
    ...lump([-part * 0.6, 4, part * 0.6], [13, 8], plain('#6f8a48', { grain: 0.5 }), 4),
    ...lump([part * 0.7, 4, part * 0.3], [10, 7], plain('#6f8a48', { grain: 0.5 }), 7),
    ...(side > 1 ? tree([-part * 0.5, 2, -part * 0.2], 0.7, BLOSSOM, 3) : []),
  ];
}
