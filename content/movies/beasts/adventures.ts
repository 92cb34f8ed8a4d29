// What stirs in the world, once somebody has been there: a packhorse without its caravan, lights in a well, a crane.
import { horse } from '../armies/horse';
import { breath, type Unit, wave } from '../armies/Unit';
import { ball, limb, moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';

const BAY = { skin: 'bronze', mane: 'ink', cloth: 'purple' } as const;
const SIDES = [1, -1] as const;

/**
 * The horse gets no stride and stands still; only the bundle on top and the flag move.
 */
const caravan = (time: number): Solid[] => [
  ...horse(undefined, BAY),
  ...SIDES.flatMap((side) => [
    ball([side * 11, 27, -2], [5.5, 7.5, 9], 'parchment'),
    limb([side * 11, 34, -2], [side * 11, 38, -2], 'bronze', 1.8),
  ]),
  ball([0, 37 + breath(time), -3], [7, 6, 9], 'vermilion'),
  limb([0, 43, -3], [0, 64, -5], 'bronze', 1),
  ball([0, 60, -5 + wave(time)], [1, 5, 7], 'gold'),
];

/**
 * Stones in each row, 30 degrees apart. On a radius of 19 their middles are about 10 apart and
 * each is 12 wide, so they overlap and leave no gaps; fewer or a wider ring could open some.
 */
const RIM = 12;
const well = (time: number): Solid[] => [
  ...Array.from({ length: RIM }, (_, i): Solid[] => {
    const angle = (i / RIM) * 2 * Math.PI;
    const [x, z] = [Math.sin(angle) * 19, Math.cos(angle) * 19];
    return [0, 1].map((row) => ball([x, 5 + row * 8, z], [6, 5, 6], 'stone'));
  }).flat(),
  ball([0, 10, 0], [14, 2, 14], 'ink'),
  ...[0, 1, 2, 3].map((i) => {
    // The lights are a quarter of a round apart, so they never all stand on the same side.
    const turn = time + i / 4;
    // x and z use waves a quarter apart, which makes a flat ring around the well. Higher lights
    // have wider rings: 5, 8, 11 and 14 to the sides, at heights from 22 to 55.
    const at: Vector = [wave(turn) * (5 + 3 * i), 22 + 11 * i + 3 * wave(turn + 0.3), wave(turn + 0.25) * 7];
    return ball(at, [3.4 - i * 0.4, 3.4 - i * 0.4, 3.4 - i * 0.4], i % 2 ? 'gold' : 'green', { shine: 1 });
  }),
];

const crane = (time: number): Solid[] => {
  // From 0 to 4. The head sinks and comes forward by all of it and the middle of the neck sinks by
  // half: at 4 the head is at height 56 and the neck's joint at 44. Parts that meet must use the
  // same share, or the neck would come off.
  const bow = breath(time) * 4;
  // Only one wing stirs, its tip between x 14 and 20; the other is still.
  return [
    ...SIDES.map((side) => limb([side * 3, 22, 0], [side * 4, 0, 2], 'ink', 1.1)),
    ball([0, 28, 0], [8, 8, 14], 'white', { turn: [-14] }),
    ball([0, 27, -14], [5, 4, 8], 'ink', { turn: [18] }),
    limb([0, 31, 10], [0, 46 - bow / 2, 17], 'white', 3, { end: 2.2 }),
    limb([0, 46 - bow / 2, 17], [0, 58 - bow, 14 + bow], 'ink', 2.2, { end: 2 }),
    ball([0, 60 - bow, 16 + bow], [3.4, 3.4, 4.4], 'white'),
    ball([0, 63 - bow, 15 + bow], [2.2, 1.4, 2.8], 'red'),
    limb([0, 59.4 - bow, 20 + bow], [0, 57 - bow, 29 + bow], 'orange', 1.3, { end: 0.3 }),
    limb([8, 30, 4], [17 + 3 * wave(time), 20, -8], 'white', 4, { end: 1 }),
    limb([-8, 30, 4], [-11, 26, -12], 'white', 4, { end: 1.4 }),
  ];
};

/**
 * The poses are built looking to the front and turned by 42 degrees here, so that they are seen at
 * a slant.
 */
const standing = (pose: (time: number) => Solid[]): Unit => ({
  view: { w: 110, h: 120, feet: [55, 84], shadow: 24 },
  actions: { stand: { frames: 8, pose: (time) => moved(pose(time), [0, 0, 0], [0, 42]) } },
});

/**
 * They carry no names, so only their place tells them apart: the caravan is 0, the well 1 and the
 * crane 2.
 */
export const adventures = [caravan, well, crane].map(standing);
