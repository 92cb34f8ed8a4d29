// How a battle ends: the emblem of victory that stamps down in light, the broken one of defeat, and a cheer over the
// field.
import type { SkeletonPart, SkeletonTrack } from '../../../src/engine/skeleton/format';
import { iconPicture } from '../../art/icon';
import type { Picture } from '../../art/Picture';
import { blurred, definitions, glow, type Material } from '../../art/paint';
import type { Skeleton } from './index';

const RAYS = 14;

/**
 * Draws each blade as a narrow triangle from the centre to the top edge, 22 to either side, then
 * turns copies of it about the centre. The glow fades to nothing at its last stop, so the blades
 * lose their light before the picture ends.
 */
const rays = (size: number, color: string): Picture => {
  const c = size / 2;
  const light = glow([
    [0, color, 0.9],
    [0.5, color, 0.35],
    [1, color, 0],
  ]);
  // The turn is i * 360 / RAYS, so neighbours stand about 25.7 degrees apart. Blade 7 is at 180,
  // right across from blade 0; an odd RAYS would leave no blade with a partner opposite.
  const blades = Array.from(
    { length: RAYS },
    (_, i) =>
      `<path d="M${c} ${c}L${c - 22} 0L${c + 22} 0Z" transform="rotate(${(i * 360) / RAYS} ${c} ${c})"/>`,
  );
  return { w: size, h: size, svg: `${definitions(light)}<g fill="${light[1]}">${blades.join('')}</g>` };
};

/**
 * The colour tints just the blurred disc behind; the four-pointed star on top stays white.
 */
const spark = (color: string): Picture => ({
  w: 20,
  h: 20,
  svg: `${blurred(`<circle cx="10" cy="10" r="6" fill="${color}"/>`, 2)}<path d="M10 1L12 8L19 10L12 12L10 19L8 12L1 10L8 8Z" fill="#fff"/>`,
});

/**
 * Drops a part from 2.6 times its size, squeezes it below its size on impact, lets it spring over
 * and settles it. With from 120 and size 1 the scale is 2.6 at 120, 0.92 at 340, 1.05 at 420 and 1
 * at 500. The blow falls at from + 220, the moment other tracks have to meet.
 */
const stamp = (from: number, size: number): SkeletonTrack => ({
  scale: [
    [from, 2.6, 'cubicIn'],
    [from + 220, size * 0.92],
    [from + 300, size * 1.05],
    [from + 380, size],
  ],
  alpha: [
    [0, 0],
    [from, 0],
    [from + 120, 1],
  ],
});

/**
 * The names spark0 to spark11 join these parts to the tracks that fly makes from the same list. A
 * skeleton that spreads them into its parts must have a picture called "spark".
 */
const sparks = Array.from(
  { length: 12 },
  (_, i): SkeletonPart => ({ name: `spark${i}`, picture: 'spark', glows: true }),
);

/** They fly out of the emblem when it lands. */
const fly = (landed: number, end: number): Record<string, SkeletonTrack> =>
  Object.fromEntries(
    sparks.map(({ name }, i) => {
      // Twelve sparks share the circle at 30 degrees each. The extra 0.2 radians, about 11
      // degrees, keeps them off the level and upright lines.
      const turn = (i / sparks.length) * 2 * Math.PI + 0.2;
      // The reach goes 170, 216, 262 and round again, so the sparks do not end on one neat line.
      // With the height cut to 0.75, spark 0 ends near x 167, y 25.
      const reach = 170 + (i % 3) * 46;
      // The keys at landed - 1 and landed turn a fade into a jump: with landed 520 a spark is at
      // alpha 0 up to 519 and full at 520. Landed has to be above 1 to keep these keys in order.
      return [
        name,
        {
          x: [
            [landed, 0, 'cubicOut'],
            [end, Math.cos(turn) * reach],
          ],
          y: [
            [landed, 0, 'cubicOut'],
            [end, Math.sin(turn) * reach * 0.75],
          ],
          scale: [
            [landed, 1.6],
            [end, 0.4],
          ],
          alpha: [
            [0, 0],
            [landed - 1, 0],
            [landed, 1],
            [end, 0],
          ],
        },
      ];
    }),
  );

/**
 * The keys here are the names that the parts below use for their pictures, so both have to change
 * together.
 */
const emblem = (sign: string, wreath: string, material: Material, light: string): Skeleton['pictures'] => ({
  rays: rays(620, light),
  wreath: iconPicture(wreath, material, 250),
  sign: iconPicture(sign, 'white', 128),
  spark: spark(light),
});

/**
 * Each entry is a function, so its pictures are not drawn before it is called. The action inside
 * bears the same name as its entry.
 */
export const results: Record<string, () => Promise<Skeleton>> = {
  // The wreath strikes first, at 120 + 220 = 340, and the sign at 300 + 220 = 520. The sparks
  // start at that same 520, and the rays reach their brightest then. Whoever moves the sign's
  // stamp must move fly and the rays' keys with it.
  shengliXin: async () => ({
    density: 1,
    pictures: emblem('crossed-swords', 'laurels', 'gold', '#ffd66b'),
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'wreath', picture: 'wreath' },
      { name: 'sign', picture: 'sign', y: -6 },
      ...sparks,
    ],
    actions: {
      shengliXin: {
        duration: 1600,
        times: 1,
        tracks: {
          rays: {
            rotation: [
              [0, 0],
              [1600, 50],
            ],
            alpha: [
              [0, 0],
              [300, 0],
              [520, 0.9],
              [1600, 0.55],
            ],
            scale: [
              [300, 0.3, 'cubicOut'],
              [700, 1],
            ],
          },
          wreath: stamp(120, 1),
          sign: stamp(300, 1),
          ...fly(520, 1250),
        },
      },
    },
  }),
  // Nothing is stamped here and no sparks fly. The wreath sinks into place by 500 and only then
  // tilts; the sign falls from 200 to 560 and is knocked askew from 560 on. Each rotation starts
  // at the time where the fall ends, so these keys belong together.
  shibai: async () => ({
    density: 1,
    pictures: emblem('broken-shield', 'laurels', 'stone', '#8aa4c8'),
    parts: [
      { name: 'rays', picture: 'rays', alpha: 0.4, glows: true },
      { name: 'wreath', picture: 'wreath' },
      { name: 'sign', picture: 'sign' },
    ],
    actions: {
      shibai: {
        duration: 1400,
        times: 1,
        tracks: {
          rays: {
            alpha: [
              [0, 0],
              [600, 0.8],
              [1400, 0.5],
            ],
          },
          wreath: {
            y: [
              [0, -60, 'cubicOut'],
              [500, 0],
            ],
            alpha: [
              [0, 0],
              [350, 1],
            ],
            rotation: [
              [500, 0],
              [700, -5],
              [1000, -3],
            ],
          },
          sign: {
            y: [
              [200, -160, 'cubicIn'],
              [560, 0],
            ],
            alpha: [
              [0, 0],
              [200, 0],
              [320, 1],
            ],
            rotation: [
              [560, 0],
              [640, 9],
              [760, 5],
            ],
          },
        },
      },
    },
  }),
  // The stamp starts at 0 and strikes at 220, when the sparks leave. The sign's own alpha comes
  // after the spread of stamp and so replaces the one in it: it adds the fade from 1000 to 1300,
  // which stamp lacks. Swapping the two would lose that fade.
  jikui: async () => ({
    density: 1,
    pictures: {
      sign: iconPicture('crossed-swords', 'gold', 180),
      rays: rays(520, '#ffc658'),
      spark: spark('#ffe9a8'),
    },
    parts: [{ name: 'rays', picture: 'rays', glows: true }, { name: 'sign', picture: 'sign' }, ...sparks],
    actions: {
      jikui: {
        duration: 1300,
        times: 1,
        tracks: {
          rays: {
            rotation: [
              [0, 0],
              [1300, 60],
            ],
            alpha: [
              [0, 0],
              [250, 0.9],
              [950, 0.7],
              [1300, 0],
            ],
          },
          sign: {
            ...stamp(0, 1),
            alpha: [
              [0, 0],
              [120, 1],
              [1000, 1],
              [1300, 0],
            ],
          },
          ...fly(220, 1100),
        },
      },
    },
  }),
};
