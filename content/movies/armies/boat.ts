// A broad river boat with a dragon's head, on whose deck an army stands while it crosses the sea.
import { ball, dome, limb, moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { type Unit, wave } from './Unit';

/** Half of its width and of its length; the deck lies at the height of the army's feet. */
const [BEAM, LENGTH, DEPTH] = [50, 78, 50] as const;
const WATER = -22;
/** Where the oars are, from the bow. */
const OARS = [40, 20, 0, -20, -40] as const;

const hull: readonly Solid[] = [
  ball([0, 5, 0], [BEAM, DEPTH, LENGTH], 'bronze', { ends: [-0.6, 0] }),
  ball([0, 6, 0], [BEAM + 1.5, 3.4, LENGTH + 1.5], 'vermilion', { shine: 0.3 }),
  ball([0, 7, 0], [BEAM - 4, 3.6, LENGTH - 5], 'orange'),
];

const dragon: readonly Solid[] = [
  limb([0, 2, LENGTH - 8], [0, 26, LENGTH + 8], 'vermilion', 8, { end: 5 }),
  limb([0, 26, LENGTH + 8], [0, 38, LENGTH + 7], 'vermilion', 5, { end: 5 }),
  ball([0, 41, LENGTH + 12], [6, 5.4, 9], 'gold', { shine: 0.6 }),
  ball([0, 38, LENGTH + 19], [4, 3, 5], 'gold', { shine: 0.6 }),
  ...[4, -4].flatMap((side) => [
    ball([side, 44, LENGTH + 15], [1.5, 1.8, 1.5], 'ink'),
    limb([side, 45, LENGTH + 8], [side * 2, 55, LENGTH], 'gold', 1.8, { end: 0.8 }),
  ]),
];

const stern: readonly Solid[] = [
  limb([0, 3, 8 - LENGTH], [0, 30, -LENGTH - 8], 'vermilion', 8, { end: 3.4 }),
  ball([0, 34, -LENGTH - 8], [5, 6, 5], 'gold', { shine: 0.8 }),
  dome([0, 37, -LENGTH - 8], [7, 4, 7], 'red'),
];

/** The water that it parts. */
const foam = (time: number): Solid =>
  ball([0, WATER, 1], [BEAM * 0.9 + wave(time), 1.4, LENGTH * 0.92 + wave(time) * 2], 'white');

function oar(side: 1 | -1, z: number, time: number): Solid[] {
  const edge = side * BEAM * Math.sqrt(1 - (z / LENGTH) ** 2);
  const blade: Vector = [edge + side * 22, WATER + Math.max(0, wave(time + 0.25)) * 9, z + wave(time) * 11];
  return [
    limb([edge - side * 3, 9, z], blade, 'parchment', 1.6, { end: 1.4 }),
    ball(blade, [5, 1.8, 3.2], 'parchment'),
  ];
}

const rowing = (time: number): Solid[] =>
  moved(
    [
      ...hull,
      ...dragon,
      ...stern,
      foam(time),
      ...OARS.flatMap((z) => [...oar(1, z, time), ...oar(-1, z, time)]),
    ],
    [0, wave(time) * 0.8 - 6, 0],
  );

export const boat: Unit = {
  view: { w: 250, h: 240, feet: [125, 144] },
  actions: { run: { frames: 8, pose: rowing } },
};
