// Where the sick are healed and the learned work.
import type { Vector } from '../../movies/figures/vectors';
import { bar, door, GOLD, lantern, RED, storey } from '../parts';
import { lump, PINE, STONE, tree, WOOD } from '../props';
import { box, type Face, moved, turnedOn } from '../render/faces';
import { earth, plain, tiles } from '../render/materials';
import { PAVED, SLATE, SOIL, TOWN, tower, yard } from './houses';
import { SIDE, TEAL } from './shared';

/**
 * Builds two buildings as lists of faces: one that grows with its tier and one that has a single
 * form. Both put a tower from the houses on a raised yard and stand the other parts on that same
 * height, so a change to it must reach them too. The pairs here are radius and height from bottom
 * to top, the outline that turnedOn spins into a gourd.
 */
const GOURD = [
  [0.2, 0],
  [6, 2],
  [8, 8],
  [5.6, 13],
  [3, 15],
  [4.8, 18],
  [4.6, 21],
  [1.6, 24],
  [0.8, 29],
] as const;

export function infirmary(tier: number): Face[] {
  // The yard's height, 2 to 5 for tiers 0 to 3. There is one storey up to tier 1, then two, then
  // three.
  const base = 2 + tier;
  const look = { ...TOWN, wall: '#f2ead8', wood: '#4a7a5c' };
  return [
    ...yard(SIDE, tier < 2 ? SOIL : PAVED, base),
    ...tower(
      [-4, base, -20],
      [
        { w: 116, d: 76, look },
        ...(tier > 1 ? [{ w: 68, d: 44, look: { ...look, height: 30 } }] : []),
        ...(tier > 2 ? [{ w: 38, d: 28, look: { ...look, height: 26 } }] : []),
      ],
      tier === 0 ? SLATE : TEAL,
      tier > 1 ? GOLD : plain('#b8a890'),
    ),
    ...door([-4, base, 18], 16, 26),
    // A great gourd, the sign of healers.
    ...moved(
      turnedOn(GOURD, [0, 0, 0], plain('#e0a83c', { shine: 0.7 }), { sides: 14 }),
      [50, base + 8, 48],
      0,
      1.5,
    ),
    ...box({ at: [50, base, 48], size: [24, 8, 24] }, STONE),
    ...[-64, -50, -36].flatMap((x) => [
      ...box({ at: [x, base, 54], size: [11, 7, 22] }, WOOD, earth('#6f9a4c')),
      ...lump([x, base + 8, 50], [5, 4], plain('#7fae56', { grain: 0.4 }), x),
    ]),
    ...lantern([-36, base + 18, 20], 1.2),
  ];
}

/** A round tower under the rings by which stars are measured. */
export function academy(): Face[] {
  const ring = (turn: number): Face[] => {
    // 25 points for 24 steps: the last, at i / 24 = 1, falls on the first and closes the ring.
    const line = Array.from({ length: 25 }, (_, i): Vector => {
      const angle = (i / 24) * 2 * Math.PI;
      return [Math.cos(angle) * 17, Math.sin(angle) * 17, 0];
    });
    return moved(bar(line, 1.3, GOLD), [0, 0, 0], turn);
  };
  const wall = { ...TOWN, wall: '#e9e2d4', wood: '#4f5f8c' };
  // The rings' middle at 104 less their radius of 17 is 87, so the gold post, ending at 88, just
  // reaches them.
  return [
    ...box({ at: [0, 0, 0], size: [SIDE, 6, SIDE] }, STONE, PAVED),
    ...tower(
      [-14, 6, -24],
      [{ w: 104, d: 74, look: { ...wall, height: 36 } }],
      tiles('#4a5a96', { glaze: 0.6 }),
    ),
    ...storey([38, 6, 30], 48, 48, { ...wall, height: 70, bay: 12 }),
    ...box({ at: [38, 76, 30], size: [60, 6, 60] }, RED, PAVED),
    ...moved([...ring(0), ...ring(60), ...ring(120), ...lump([0, 0, 0], [5, 5], GOLD)], [38, 104, 30]),
    ...bar(
      [
        [38, 80, 30],
        [38, 88, 30],
      ],
      3,
      GOLD,
      2,
    ),
    ...door([38, 6, 54], 12, 24),
    ...tree([-54, 6, 50], 0.9, PINE, 4),
  ];
}
