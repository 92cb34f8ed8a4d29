// The whole ground of the city as one picture.
import type { Face } from '../render/faces';
import { type Painted, paint } from '../render/paint';
import { HEIGHT, type Point, WIDTH } from './outline';
import { growWoods, plants } from './plants';
import { paintTerrain } from './terrain';
import { gate, walls } from './walls';

interface Stamp {
  picture: Painted;
  left: number;
  top: number;
  /** What stands further down covers what stands above. */
  foot: number;
}

type Reach = readonly [x: number, up: number, down: number];

const painted = (faces: readonly Face[], [x, up, down]: Reach): Painted =>
  paint(faces, {
    w: Math.ceil(x * 2),
    h: Math.ceil(up + down),
    middle: [Math.ceil(x), Math.ceil(up)],
    density: 1,
  });

const stamp = (picture: Painted, [x, y]: Point, [side, up]: Reach): Stamp => ({
  picture,
  left: Math.round(x) - Math.ceil(side),
  top: Math.round(y) - Math.ceil(up),
  foot: y,
});

function press(ground: Buffer, { picture, left, top }: Stamp): void {
  const { width, height, pixels } = picture;
  for (let row = Math.max(0, -top); row < height && row + top < HEIGHT; row++) {
    for (let column = Math.max(0, -left); column < width && column + left < WIDTH; column++) {
      const from = (row * width + column) * 4;
      const cover = (pixels[from + 3] as number) / 255;
      if (cover === 0) continue;
      const to = ((row + top) * WIDTH + column + left) * 3;
      for (let i = 0; i < 3; i++)
        ground[to + i] = (ground[to + i] as number) * (1 - cover) + (pixels[from + i] as number) * cover;
    }
  }
}

export function paintGround(): Buffer {
  const ground = paintTerrain();
  const pictures = plants.map(({ faces, reach }) => painted(faces, reach));
  const stamps = [
    ...growWoods().map(({ at, plant }) =>
      stamp(pictures[plant] as Painted, at, plants[plant]?.reach ?? [0, 0, 0]),
    ),
    ...[...walls, ...gate].map(({ at, faces, reach }) => stamp(painted(faces, reach), at, reach)),
  ];
  for (const one of stamps.sort((a, b) => a.foot - b.foot)) press(ground, one);
  return ground;
}

export { HEIGHT, WIDTH };
