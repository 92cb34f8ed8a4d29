// Solid things pressed onto a ground: painted once each, they stand in as many places as one likes.
import type { Face } from './faces';
import { type Painted, paint } from './paint';

/** Room around a place: to each side, above and below. */
export type Reach = readonly [side: number, up: number, down: number];

export interface Stamp {
  picture: Painted;
  left: number;
  top: number;
  /** What stands further down covers what stands above. */
  foot: number;
}

export const painted = (faces: readonly Face[], [side, up, down]: Reach): Painted =>
  paint(faces, {
    w: Math.ceil(side * 2),
    h: Math.ceil(up + down),
    middle: [Math.ceil(side), Math.ceil(up)],
    density: 1,
  });

export const stamp = (
  picture: Painted,
  [x, y]: readonly [x: number, y: number],
  [side, up]: Reach,
): Stamp => ({
  picture,
  left: Math.round(x) - Math.ceil(side),
  top: Math.round(y) - Math.ceil(up),
  foot: y,
});

/** `ground`: red, green and blue of each pixel. */
export function pressAll(ground: Buffer, width: number, stamps: readonly Stamp[]): void {
  for (const one of [...stamps].sort((a, b) => a.foot - b.foot)) press(ground, width, one);
}

function press(ground: Buffer, across: number, { picture, left, top }: Stamp): void {
  const { width, height, pixels } = picture;
  const down = ground.length / 3 / across;
  for (let row = Math.max(0, -top); row < height && row + top < down; row++) {
    for (let column = Math.max(0, -left); column < width && column + left < across; column++) {
      const from = (row * width + column) * 4;
      const cover = (pixels[from + 3] as number) / 255;
      if (cover === 0) continue;
      const to = ((row + top) * across + column + left) * 3;
      for (let i = 0; i < 3; i++)
        ground[to + i] = (ground[to + i] as number) * (1 - cover) + (pixels[from + i] as number) * cover;
    }
  }
}
