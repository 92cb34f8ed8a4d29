// Small pictures of light and smoke that the effects on maps share, and the ways in which they fly.
import type { Key, SkeletonPart, SkeletonTrack } from '../../../src/engine/skeleton/format';
import { dice } from '../../art/dusk/dice';
import { iconPicture } from '../../art/icon';
import type { Picture } from '../../art/Picture';
import { blurred, definitions, glow, type Material } from '../../art/paint';

export function ring(size: number, color: string): Picture {
  const light = glow([
    [0, color, 0],
    [0.66, color, 0.08],
    [0.84, '#fffbe6', 0.95],
    [1, color, 0],
  ]);
  return {
    w: size,
    h: size / 2,
    svg: `${definitions(light)}<ellipse cx="${size / 2}" cy="${size / 4}" rx="${size / 2}" ry="${size / 4}" fill="${light[1]}"/>`,
  };
}

export function shine(size: number, color: string): Picture {
  const light = glow([
    [0, '#fffbe6', 0.95],
    [0.3, color, 0.6],
    [1, color, 0],
  ]);
  return {
    w: size,
    h: size,
    svg: `${definitions(light)}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${light[1]}"/>`,
  };
}

/** A point of light with four rays. */
export const spark = (size: number, color: string): Picture => ({
  w: size,
  h: size,
  svg: `<g transform="translate(${size / 2} ${size / 2}) scale(${size / 40})">${blurred(`<circle r="9" fill="${color}" opacity="0.7"/>`, 3)}<path d="M0 -19Q2 -2 19 0Q2 2 0 19Q-2 2 -19 0Q-2 -2 0 -19Z" fill="#fffdf0"/></g>`,
});

export const puff = (size: number, color: string): Picture => {
  const smoke = glow([
    [0, color, 0.85],
    [0.6, color, 0.5],
    [1, color, 0],
  ]);
  return {
    w: size,
    h: size,
    svg: `${definitions(smoke)}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${smoke[1]}"/>`,
  };
};

export const sign = (name: string, material: Material, size: number): Picture =>
  iconPicture(name, material, size);

export type Flying = SkeletonPart & { track: SkeletonTrack };

interface Flight {
  picture: string;
  count: number;
  seed: number;
  /** ms of one flight, and until the last one starts. */
  time: number;
  starts: number;
  /** ms before the first one starts. */
  after?: number;
  /** Where they begin, around the middle. */
  from: readonly [w: number, h: number];
  /** How far they go at most. */
  way: readonly [x: number, y: number];
  size?: readonly [least: number, most: number];
  glows?: boolean;
  turn?: number;
}

/** Many of one kind, each on its own way at its own time. */
export function flight({
  picture,
  count,
  seed,
  time,
  starts,
  after = 0,
  from,
  way,
  size = [0.6, 1],
  glows,
  turn = 0,
}: Flight): Flying[] {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i): Flying => {
    const start = after + (i / count) * starts;
    const end = start + time * roll(0.8, 1);
    const grown = roll(...size);
    const to = (axis: 0 | 1): Key[] => [
      [start, 0, 'sineOut'],
      [end, way[axis] * roll(0.6, 1) * (axis === 0 && i % 2 ? -1 : 1)],
    ];
    return {
      name: `${picture}${i}`,
      picture,
      x: roll(-1, 1) * from[0],
      y: roll(-1, 1) * from[1],
      scaleX: grown,
      scaleY: grown,
      glows,
      track: {
        x: to(0),
        y: to(1),
        rotation: turn
          ? [
              [start, 0],
              [end, turn * roll(-1, 1)],
            ]
          : undefined,
        alpha: [
          [0, 0, 'hold'],
          [start, 0],
          [start + time * 0.15, 1],
          [end - time * 0.3, 1],
          [end, 0],
        ],
      },
    };
  });
}

export const partsOf = (flying: readonly Flying[]): SkeletonPart[] =>
  flying.map(({ track: _track, ...part }) => part);

export const tracksOf = (flying: readonly Flying[]): Record<string, SkeletonTrack> =>
  Object.fromEntries(flying.map(({ name, track }) => [name, track]));

/** Up and down, or to and fro, for ever. */
export const sway = (reach: number, time: number): Key[] => [
  [0, 0, 'swing'],
  [time / 2, reach, 'swing'],
  [time, 0],
];
