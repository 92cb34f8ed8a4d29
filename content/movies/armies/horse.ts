// A sturdy horse with a saddle cloth. Its feet are on the ground and it looks to the front.
import type { Material } from '../../art/paint';
import { ball, limb, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { wave } from './Unit';

export interface Coat {
  skin: Material;
  mane: Material;
  cloth: Material;
}

/** `stride` 0 to 1 in gallop; standing when absent. */
function leg(x: number, z: number, phase: number | undefined, height: number, skin: Material): Solid[] {
  // The lift is a quarter ahead of the swing, so the hoof is in the air while it goes forward and
  // on the ground while it goes back. At phase 0 it passes the middle lifted by 7, at 0.5 it
  // passes it again with no lift.
  const [forward, lift] =
    phase === undefined ? [0, 0] : [wave(phase) * 8, Math.max(0, wave(phase + 0.25)) * 7];
  // The knee takes part of the hoof's movement and is always 1.5 further to the front, which keeps
  // the leg from looking like a stick.
  const knee: Vector = [x, height * 0.5 + lift * 0.6, z + forward * 0.6 + 1.5];
  // 2.4 is half the height of the hoof, so its underside is at 0 when it isn't lifted.
  const hoof: Vector = [x, 2.4 + lift, z + forward];
  return [
    limb([x, height, z], knee, skin, 3.8, { end: 2.6 }),
    limb(knee, hoof, skin, 2.5, { end: 2 }),
    ball(hoof, [2.6, 2.4, 2.8], 'ink'),
  ];
}

/** Height of the saddle in a stride. */
export const saddle = (stride?: number): number => 32 + (stride === undefined ? 0 : wave(stride) * 2);

export function horse(stride: number | undefined, { skin, mane, cloth }: Coat): Solid[] {
  // Body, neck, head and tail are all reckoned from this height, 23 when standing, so they rise
  // and sink with the saddle. The hooves don't depend on it; the legs stretch instead.
  const y = saddle(stride) - 9;
  const nod = stride === undefined ? 0 : wave(stride + 0.2) * 1.6;
  // An absent stride has to stay undefined: with an offset added it would be NaN, and `leg` would
  // no longer see that the horse stands. Sums above 1 do no harm, as `wave` repeats.
  const phase = (offset: number): number | undefined => (stride === undefined ? undefined : stride + offset);
  // The hind legs follow a little over half a stride apart from the front ones, and within each
  // pair one leg is 0.12 ahead of the other.
  return [
    ...leg(4.6, 10, phase(0), y - 3, skin),
    ...leg(-4.6, 10, phase(0.12), y - 3, skin),
    ...leg(4.6, -11, phase(0.55), y - 3, skin),
    ...leg(-4.6, -11, phase(0.67), y - 3, skin),
    ball([0, y, 0], [8.4, 8.6, 17], skin),
    ball([0, y + 1.2, -1], [9, 8.6, 8], cloth),
    ball([0, y + 2, 16], [6, 8, 6], skin),
    limb([0, y + 4, 15], [0, y + 15 + nod, 22], skin, 5.4, { end: 4 }),
    ball([0, y + 16 + nod, 25], [4, 4.4, 7.4], skin, { turn: [32] }),
    ball([0, y + 12.6 + nod, 30], [3.2, 3.2, 3.6], skin),
    ball([3.4, y + 17.5 + nod, 25.5], [0.9, 1.4, 1.4], 'ink'),
    ball([-3.4, y + 17.5 + nod, 25.5], [0.9, 1.4, 1.4], 'ink'),
    ball([2.4, y + 21.5 + nod, 21.5], [1.1, 2.8, 1.1], skin),
    ball([-2.4, y + 21.5 + nod, 21.5], [1.1, 2.8, 1.1], skin),
    ...[0, 1, 2, 3].map((i) =>
      ball([0, y + 20 - i * 4 + nod, 18.5 - i * 2.2], [1.6, 3.6, 3], mane, { turn: [-30] }),
    ),
    limb([0, y + 3, -16], [0, y - 3 + nod, -23 - Math.abs(nod)], mane, 2.4, { end: 3 }),
    ball([0, y - 6 + nod, -24.5 - Math.abs(nod)], [3, 5.4, 3], mane, { turn: [20] }),
  ];
}
