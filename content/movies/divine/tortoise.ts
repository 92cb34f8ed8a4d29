// The Black Tortoise, and the snake that has wound itself around its shell.
import { breath } from '../armies/Unit';
import { ball, dome, limb, moved, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';
import { eyes, pair, rope, sway } from './fourLegged';

const SHELL: Vector = [0, 34, -4];
const [WIDE, HIGH, LONG] = [50, 42, 56];

/** Bosses of the shell, in a ring at a share of its height. */
const ring = (count: number, up: number, size: number, first = 0): Solid[] =>
  Array.from({ length: count }, (_, i) => {
    const turn = ((i + first) / count) * 2 * Math.PI;
    const out = Math.sqrt(1 - up ** 2);
    const at = add(SHELL, [Math.cos(turn) * WIDE * out, HIGH * up, Math.sin(turn) * LONG * out]);
    return ball(at, [size, size * 0.8, size], 'jade', { shine: 0.5 });
  });

function head(time: number): Solid[] {
  return [
    ball([0, 0, 0], [15, 13.5, 16], 'green'),
    ball([0, -5, 9], [12, 7.5, 11], 'parchment'),
    ...eyes([8.6, 4.4, 9], 'gold', 3.4),
    ...pair((side) => [
      ball([side * 3, -1, 19], [1.2, 1, 1], 'ink'),
      ball([side * 8, 11, 7], [5.6, 2, 4], 'ink', { turn: [0, 0, side * 20] }),
    ]),
    limb([0, 10, 0], [sway(time) * 1.5, 20, -6], 'gold', 4, { end: 0.8, shine: 0.6 }),
  ];
}

/** Once around the shell, and up above it. */
function snake(time: number): Solid[] {
  const coil = Array.from({ length: 22 }, (_, i): Vector => {
    const turn = Math.PI * (0.55 + (i / 21) * 1.95);
    return add(SHELL, [Math.cos(turn) * (WIDE + 2), 5 + i * 0.9, Math.sin(turn) * (LONG + 2)]);
  });
  const last = coil.at(-1) as Vector;
  const drift = sway(time) * 5;
  const neck: Vector[] = [
    add(last, [-8, 22, -6]),
    add(last, [-18 + drift * 0.4, 46, -6]),
    add(last, [-19 + drift * 0.8, 68, 2]),
    add(last, [-14 + drift, 82, 14]),
  ];
  const top = neck.at(-1) as Vector;
  const skull = [
    ball([0, 0, 0], [9.5, 7.4, 12], 'vermilion'),
    ball([0, -3, 5], [7.4, 4.4, 10], 'gold'),
    ...eyes([6, 3, 5], 'gold', 2.4),
    ...pair((side) => [limb([0, -2, 14], [side * 3, -4, 24], 'red', 0.9, { end: 0.6 })]),
  ];
  const body = rope([...coil, ...neck], (share) => [
    Math.round(share * 25) % 4 === 0 ? 'gold' : 'vermilion',
    3 + 4.4 * Math.sin(Math.min(1, share * 1.5) * 1.57),
  ]);
  return [...body, ...moved(skull, top, [12, drift * 2])];
}

export function tortoise(time: number): Solid[] {
  const air = breath(time) * 1.6;
  return [
    dome(SHELL, [WIDE, HIGH + air, LONG], 'ink', { shine: 0.3 }),
    ball(SHELL, [WIDE + 4, 7, LONG + 4], 'jade', { shine: 0.3 }),
    ball(add(SHELL, [0, -5, 0]), [WIDE - 5, 12, LONG - 5], 'parchment'),
    ...ring(10, 0.32, 10),
    ...ring(7, 0.68, 11, 0.5),
    ball(add(SHELL, [0, HIGH + air - 3, 0]), [13, 7, 13], 'jade', { shine: 0.5 }),
    ...pair((side) =>
      [34, -38].flatMap((z) => [
        limb([side * 31, 30, z], [side * 38, 9, z + 4], 'green', 13, { end: 11 }),
        ball([side * 38, 7, z + 7], [13, 8, 14], 'green'),
        ...[-1, 0, 1].map((toe) => ball([side * 38 + toe * 7, 5, z + 19], [2.6, 3, 4], 'parchment')),
      ]),
    ),
    limb([0, 36, 42], [sway(time) * 2, 60 + air, 68], 'green', 13, { end: 10 }),
    ...moved(head(time), [sway(time) * 2.4, 67 + air, 76], [2, sway(time) * 7]),
    ...snake(time),
  ];
}
