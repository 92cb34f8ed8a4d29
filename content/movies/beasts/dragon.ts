// A dragon that lies in coils and raises its head: long as a river, with horns, whiskers and a mane.
import type { Material } from '../../art/paint';
import type { Action, Unit } from '../armies/Unit';
import { breath, wave } from '../armies/Unit';
import { ball, limb, moved, type Solid } from '../figures/solids';
import { add, times, unit, type Vector } from '../figures/vectors';

export interface Scales {
  back: Material;
  belly: Material;
  mane: Material;
  horns: Material;
  eyes: Material;
}

/** From the tip of the tail to the neck, in coils on the ground and then up. */
const SPINE: readonly Vector[] = [
  [92, 4, 20],
  [66, 7, 52],
  [14, 11, 66],
  [-42, 14, 52],
  [-64, 16, 8],
  [-44, 17, -36],
  [4, 18, -48],
  [46, 20, -26],
  [46, 25, 14],
  [12, 31, 30],
  [-24, 37, 14],
  [-26, 48, -20],
  [2, 70, -34],
  [26, 98, -22],
  [20, 126, -2],
  [2, 142, 12],
];
/**
 * Enough that neighbouring balls overlap and look like one body. Shares run from 0 to 1 with both
 * ends, in steps of 1/149.
 */
const RINGS = 150;
/** Where along its length the neck rises. */
const NECK = 0.7;

/** A smooth way through all points. */
function along(points: readonly Vector[], share: number): Vector {
  // The 16 points of the spine have 15 stretches between them: a share of 0.5 gives 7.5, which is
  // halfway from point 7 to point 8. A share of 1 counts as the end of the last stretch, index 14
  // with t 1.
  const place = share * (points.length - 1);
  const index = Math.min(points.length - 2, Math.floor(place));
  const t = place - index;
  // Beyond either end the outermost point is used again, since the curve needs a neighbour on both
  // sides of a stretch.
  const at = (i: number): Vector => points[Math.min(points.length - 1, Math.max(0, index + i))] ?? [0, 0, 0];
  // A Catmull-Rom curve. The weights add up to 2, which is why they are halved below; at t 0 they
  // are 0, 2, 0, 0, so the way goes exactly through the point. At t 0.5 they are -0.125, 1.125,
  // 1.125, -0.125.
  const weights = [
    -t + 2 * t ** 2 - t ** 3,
    2 - 5 * t ** 2 + 3 * t ** 3,
    t + 4 * t ** 2 - 3 * t ** 3,
    -(t ** 2) + t ** 3,
  ];
  return weights.reduce<Vector>((sum, weight, i) => add(sum, times(at(i - 1), weight / 2)), [0, 0, 0]);
}

/** Thin at the tail, thick in the middle, slimmer at the neck. */
const girth = (share: number): number => 3 + 15 * Math.sin(Math.PI * Math.min(1, 0.06 + share * 0.78)) ** 0.8;

/** The neck sways, the coils breathe. */
const spineAt = (share: number, time: number): Vector => {
  // 0 up to the neck and 1 at the head, so the coils keep their place on the ground. Squared for
  // the sideways part, it lets the bend begin gently: at a share of 0.85 it is 0.5, which gives a
  // quarter of the swing but half of the rise.
  const sway = Math.max(0, share - NECK) / (1 - NECK);
  return add(along(SPINE, share), [wave(time) * 5 * sway ** 2, breath(time) * 2.6 * sway, 0]);
};

function body(time: number, { back, belly, mane }: Scales): Solid[] {
  // Three strands spread from the tip of the tail. The tip itself rests, as its sway is 0; only
  // their ends move.
  const tuft = [-1, 0, 1].map((i) => {
    const tip = spineAt(0, time);
    return limb(tip, add(tip, [16, 5 + 4 * i, -6 + 9 * i + wave(time) * 2]), mane, 4, { end: 0.5 });
  });
  const rings = Array.from({ length: RINGS }, (_, i) => i / (RINGS - 1)).flatMap((share, i) => {
    const at = spineAt(share, time);
    // The thickness changes by 3 percent, and adding the share lets the swelling travel along the
    // body instead of coming everywhere at once.
    const size = girth(share) * (1 + 0.03 * wave(time + share));
    const ring = ball(at, [size, size, size], back, { shine: 0.25 });
    const isNeck = share > NECK;
    // Its belly shows where it's turned to us.
    const down: Vector = isNeck ? [0, -0.1, 0.34] : [0, -0.42, 0.1];
    // The bronze plates are on the same rings as the spikes of the comb, every fourth from the
    // tail.
    const plate = i % 4 === 0 ? 'bronze' : belly;
    // Smaller than the ring and pushed out of its middle, so it shows on one side only: below on
    // the coils, in front on the neck.
    const under = ball(add(at, times(down, size)), [size * 0.86, size * 0.66, size * 0.86], plate);
    // A point slightly further on tells which way the neck leans. At the head it is held at 1 and
    // equals `at`; the fixed 0.5 and -1 below then still give `unit` a direction.
    const next = spineAt(Math.min(1, share + 0.02), time);
    const up: Vector = isNeck ? unit([at[0] - next[0], 0.5, -1]) : [0, 1, 0];
    // Each spike starts at 0.8 of the ring's size, inside it, so that no gap shows at its root.
    const comb =
      i % 4 === 0
        ? [limb(add(at, times(up, size * 0.8)), add(at, times(up, size * 1.75)), mane, 3.6, { end: 0.5 })]
        : [];
    return [ring, under, ...comb];
  });
  return [...tuft, ...rings];
}

const SIDES = [1, -1] as const;

/** Around its middle, looking to the front. */
function head(time: number, { back, belly, mane, horns, eyes }: Scales): Solid[] {
  // The jaw sinks by this, 2 to 4.5, and the red of the mouth by half of it, so that it stays
  // between the jaws.
  const open = 2 + 2.5 * breath(time);
  // Lower strands reach further out and wave a little ahead of those above, so the mane ripples.
  const strand = (side: number, i: number): Solid =>
    limb(
      [side * 7, 4 - i * 3, -4],
      [side * (17 + i * 2), 7 - i * 8 + wave(time + i / 5) * 2, -14],
      mane,
      4.6,
      { end: 0.6 },
    );
  return [
    ball([0, 0, 0], [12, 10.5, 12], back, { shine: 0.35 }),
    ball([0, -0.6, 12], [8.2, 5.2, 12.5], back, { shine: 0.35, turn: [8] }),
    ball([0, -5.5 - open, 10], [7, 3.4, 11], belly, { turn: [16] }),
    ball([0, -3.8 - open / 2, 11], [6, 2.6, 10], 'red'),
    ...SIDES.flatMap((side) => [
      ball([side * 4, 2.6, 21], [2.2, 1.8, 2.6], mane),
      ball([side * 7.2, 5.4, 7.4], [3.2, 3, 3.2], eyes, { shine: 1 }),
      ball([side * 7.9, 5.2, 9.8], [1.1, 2, 1], 'ink'),
      limb([side * 7.6, 8.6, 6], [side * 10, 10.4, 1], mane, 2.2, { end: 1.2 }),
      limb([side * 5, 8, -2], [side * 11, 21, -10], horns, 3, { end: 2, shine: 0.6 }),
      limb([side * 11, 21, -10], [side * 12, 33, -9], horns, 2, { end: 0.5, shine: 0.6 }),
      limb([side * 10.4, 20, -9.6], [side * 17, 25, -7], horns, 1.6, { end: 0.5, shine: 0.6 }),
      // Fangs and whiskers.
      limb([side * 4.6, -5, 20], [side * 4.6, -9.5, 20.5], 'white', 1.3, { end: 0.3 }),
      limb([side * 6, -1, 21], [side * 19, 4 + wave(time) * 2, 25], mane, 1, { end: 0.7 }),
      limb([side * 19, 4 + wave(time) * 2, 25], [side * 28, -6 + wave(time + 0.2) * 3, 22], mane, 0.7, {
        end: 0.3,
      }),
      ...[0, 1, 2, 3].map((i) => strand(side, i)),
    ]),
  ];
}

/**
 * The head is set on the end of the spine at the same time, so it follows the neck's sway; it is
 * enlarged by 1.5, so the measures in `head` are smaller than what is seen. The size of the whole
 * is applied last, around the origin on the ground.
 */
const pose =
  (scales: Scales, size: number) =>
  (time: number): Solid[] =>
    moved(
      [
        ...body(time, scales),
        ...moved(head(time, scales), add(spineAt(1, time), [0, 6, 6]), [-10, 4 * wave(time)], 1.5),
      ],
      [0, 0, 0],
      [],
      size,
    );

/**
 * `dragon` scales the view by the same size; the two have to agree, or the figure would no longer
 * fit its picture.
 */
const stand = (scales: Scales, size: number): Action => ({ frames: 8, pose: pose(scales, size) });

/** `size` 1 covers four tiles of the world. */
export const dragon = (scales: Scales, size: number): Unit => ({
  view: {
    w: Math.round(240 * size),
    h: Math.round(290 * size),
    feet: [Math.round(120 * size), Math.round(206 * size)],
    shadow: 84 * size,
  },
  actions: { stand: stand(scales, size) },
});
