// Light and dust of battles: the charge, the blow that ends a squad, and heroes' skills.
import type { Key, SkeletonAction, SkeletonPart, SkeletonTrack } from '../../../src/engine/skeleton/format';
import { dice } from '../../art/dusk/dice';
import type { Picture } from '../../art/Picture';
import { blurred, definitions, glow } from '../../art/paint';
import type { Skeleton } from './index';

const halo = (size: number, color: string): Picture => {
  const light = glow([
    [0, '#fff', 0.95],
    [0.3, color, 0.75],
    [1, color, 0],
  ]);
  return {
    w: size,
    h: size,
    svg: `${definitions(light)}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${light[1]}"/>`,
  };
};

const ring = (size: number, color: string): Picture => {
  const [c, r] = [size / 2, size / 2 - 12];
  const circle = (width: number, paint: string): string =>
    `<circle cx="${c}" cy="${c}" r="${r}" fill="none" stroke="${paint}" stroke-width="${width}"/>`;
  return { w: size, h: size, svg: `${blurred(circle(14, color), 4)}${circle(4, '#fff')}` };
};

/** A ray of light that points up from its foot. */
const ray = (color: string): Picture => ({
  w: 26,
  h: 130,
  svg: `${blurred(`<path d="M13 0L20 120L13 130L6 120Z" fill="${color}"/>`, 3)}<path d="M13 12L16 122L13 128L10 122Z" fill="#fff"/>`,
});

/** An old sign of war in a wreath, as stamped in light. */
const seal = (size: number, color: string): Picture => {
  const c = size / 2;
  const rays = Array.from(
    { length: 16 },
    (_, i) => `<path d="M${c} 6L${c + 5} 26L${c - 5} 26Z" transform="rotate(${i * 22.5} ${c} ${c})"/>`,
  );
  return {
    w: size,
    h: size,
    svg: `${blurred(`<g fill="${color}">${rays.join('')}</g><circle cx="${c}" cy="${c}" r="${c - 30}" fill="none" stroke="${color}" stroke-width="10"/>`, 3)}<g fill="#fff" opacity="0.9">${rays.join('')}</g><circle cx="${c}" cy="${c}" r="${c - 30}" fill="none" stroke="#fff" stroke-width="3"/><circle cx="${c}" cy="${c}" r="${c - 44}" fill="none" stroke="${color}" stroke-width="2" stroke-dasharray="10 7"/>`,
  };
};

const puff = (): Picture => {
  const dust = glow([
    [0, '#e9d3a6', 0.8],
    [0.6, '#c9a673', 0.45],
    [1, '#c9a673', 0],
  ]);
  return {
    w: 60,
    h: 44,
    svg: `${definitions(dust)}<ellipse cx="30" cy="22" rx="30" ry="22" fill="${dust[1]}"/>`,
  };
};

const bloom = (start: number, end: number, size: number): SkeletonTrack => ({
  scale: [
    [start, 0.1, 'cubicOut'],
    [end, size],
  ],
  alpha: [
    [start, 1],
    [start + (end - start) * 0.5, 1],
    [end, 0],
  ],
});

/** Rays that shoot out of a flash. */
function burst(color: string, count = 9): Skeleton {
  const roll = dice(count + color.length * 7);
  const rays = Array.from(
    { length: count },
    (_, i): SkeletonPart => ({
      name: `ray${i}`,
      picture: 'ray',
      anchor: [0.5, 1],
      rotation: (i * 360) / count + roll(-12, 12),
      glows: true,
    }),
  );
  const shoot = (i: number): SkeletonTrack => ({
    scaleY: [
      [0, 0.1, 'cubicOut'],
      [260 + i * 12, roll(0.8, 1.5)],
    ],
    alpha: [
      [0, 1],
      [200, 1],
      [460, 0],
    ],
  });
  const blow: SkeletonAction = {
    duration: 560,
    times: 1,
    tracks: {
      halo: bloom(0, 420, 1.5),
      ring: bloom(60, 560, 1.6),
      ...Object.fromEntries(rays.map(({ name }, i) => [name, shoot(i)])),
    },
  };
  return {
    density: 1,
    pictures: { halo: halo(170, color), ring: ring(200, color), ray: ray(color) },
    parts: [
      { name: 'ring', picture: 'ring', scaleY: 0.6, glows: true },
      { name: 'halo', picture: 'halo', glows: true },
      ...rays,
    ],
    actions: { miaosha: blow, hong: blow, lan: blow },
  };
}

/** Dust behind a charging leader, and light around him. */
function charge(): Skeleton {
  const puffs = Array.from(
    { length: 6 },
    (_, i): SkeletonPart => ({ name: `puff${i}`, picture: 'puff', alpha: 0.8 }),
  );
  const LASTS = 600;
  /** `way`: where the dust stays behind. */
  const blown = (way: readonly [number, number]): SkeletonAction => ({
    duration: LASTS,
    tracks: {
      halo: {
        alpha: [
          [0, 0.5],
          [LASTS / 2, 0.9],
          [LASTS, 0.5],
        ],
      },
      ...Object.fromEntries(
        puffs.map(({ name }, i) => {
          const at = (share: number): number => (share + i / puffs.length) % 1;
          const keys = (value: (t: number) => number): Key[] => {
            const turn = LASTS * (1 - i / puffs.length);
            return [
              [0, value(at(0))],
              [turn - 1, value(1)],
              [turn, value(0)],
              [LASTS, value(at(1))],
            ];
          };
          const side = (i % 2 ? 1 : -1) * 9;
          return [
            name,
            {
              x: keys((t) => way[0] * t + side),
              y: keys((t) => way[1] * t),
              scale: keys((t) => 0.35 + t * 0.9),
              alpha: keys((t) => 1 - t),
            },
          ];
        }),
      ),
    },
  });
  return {
    density: 1,
    pictures: { puff: puff(), halo: halo(130, '#ffb347') },
    parts: [...puffs, { name: 'halo', picture: 'halo', y: -8, scaleY: 0.55, alpha: 0.6, glows: true }],
    actions: { 4: blown([-62, 70]), 2: blown([62, -54]) },
  };
}

/** A seal on the ground from which light rises: courage, armour, healing. */
function blessing(color: string): Skeleton {
  const roll = dice(5);
  const sparks = Array.from(
    { length: 5 },
    (_, i): SkeletonPart => ({
      name: `ray${i}`,
      picture: 'ray',
      anchor: [0.5, 1],
      x: -32 + i * 16,
      glows: true,
    }),
  );
  return {
    density: 1,
    pictures: { seal: seal(150, color), ray: ray(color) },
    parts: [
      { name: 'floor', scaleY: 0.55 },
      { name: 'seal', parent: 'floor', picture: 'seal', glows: true },
      ...sparks,
    ],
    actions: {
      play: {
        duration: 900,
        times: 1,
        tracks: {
          seal: {
            rotation: [
              [0, -40, 'cubicOut'],
              [900, 50],
            ],
            scale: [
              [0, 0.2, 'cubicOut'],
              [240, 0.8],
              [900, 0.9],
            ],
            alpha: [
              [0, 1],
              [620, 1],
              [900, 0],
            ],
          },
          ...Object.fromEntries(
            sparks.map(({ name }, i) => {
              const start = 80 + i * 60;
              return [
                name,
                {
                  y: [
                    [start, 0],
                    [start + 480, -46],
                  ],
                  scaleY: [
                    [start, 0.05, 'cubicOut'],
                    [start + 300, roll(0.4, 0.75)],
                  ],
                  alpha: [
                    [0, 0],
                    [start, 1],
                    [start + 260, 0.9],
                    [start + 480, 0],
                  ],
                },
              ];
            }),
          ),
        },
      },
    },
  };
}

/** Blades of light that fall on the enemy, one after the other. */
function storm(color: string): Skeleton {
  const roll = dice(41);
  const blades = Array.from(
    { length: 14 },
    (_, i): SkeletonPart => ({
      name: `ray${i}`,
      picture: 'ray',
      anchor: [0.5, 1],
      x: roll(-190, 190),
      y: roll(-120, 120),
      rotation: 200,
      scaleY: 2.2,
      glows: true,
    }),
  );
  return {
    density: 1,
    pictures: { seal: seal(220, color), ray: ray(color), ring: ring(200, color), halo: halo(170, color) },
    parts: [
      { name: 'floor', scaleX: 1.9, scaleY: 1.1 },
      { name: 'seal', parent: 'floor', picture: 'seal', glows: true },
      ...blades,
      { name: 'halo', picture: 'halo', glows: true },
      { name: 'ring', picture: 'ring', scaleY: 0.6, glows: true },
    ],
    actions: {
      play: {
        duration: 1300,
        times: 1,
        tracks: {
          seal: {
            rotation: [
              [0, 0],
              [1300, 90],
            ],
            scale: [
              [0, 0.2, 'cubicOut'],
              [350, 1],
            ],
            alpha: [
              [0, 0.9],
              [900, 0.9],
              [1300, 0],
            ],
          },
          ...Object.fromEntries(
            blades.map(({ name }, i) => {
              const start = 250 + i * 45;
              return [
                name,
                {
                  y: [
                    [start, -420, 'cubicIn'],
                    [start + 180, 0],
                  ],
                  x: [
                    [start, 150, 'cubicIn'],
                    [start + 180, 0],
                  ],
                  alpha: [
                    [0, 0],
                    [start, 0],
                    [start + 30, 1],
                    [start + 200, 1],
                    [start + 380, 0],
                  ],
                },
              ];
            }),
          ),
          halo: bloom(820, 1250, 2.6),
          ring: bloom(820, 1300, 3),
        },
      },
    },
  };
}

/** A ring that calls for a touch, its end, and the flash when all three were touched. */
function moment(color: string): Skeleton {
  return {
    density: 1,
    pictures: { seal: seal(150, color), ring: ring(170, color), halo: halo(170, color) },
    parts: [
      { name: 'seal', picture: 'seal', glows: true },
      { name: 'ring', picture: 'ring', glows: true },
      { name: 'halo', picture: 'halo', alpha: 0, glows: true },
    ],
    actions: {
      normal: {
        duration: 700,
        tracks: {
          seal: {
            rotation: [
              [0, 0],
              [700, 45],
            ],
          },
          ring: {
            scale: [
              [0, 1.35, 'cubicOut'],
              [700, 0.8],
            ],
            alpha: [
              [0, 0],
              [200, 1],
              [700, 0.2],
            ],
          },
        },
      },
      end: { duration: 420, times: 1, tracks: { seal: { alpha: [[0, 0.6]] }, halo: bloom(0, 420, 1.4) } },
      finish: {
        duration: 800,
        times: 1,
        tracks: { seal: bloom(0, 800, 3.4), ring: bloom(80, 700, 4), halo: bloom(0, 620, 3.6) },
      },
    },
  };
}

export const battle: Record<string, () => Promise<Skeleton>> = {
  qibing: async () => charge(),
  miaosha: async () => burst('#ffb02e'),
  gongmiaosha: async () => burst('#7fd2ff', 12),
  QTE: async () => moment('#ffc64a'),
  heroCourage: async () => blessing('#ff8a3c'),
  heroArmour: async () => blessing('#5fc8ff'),
  heroHealing: async () => blessing('#7be37a'),
  heroStorm: async () => storm('#ffae3b'),
  heroThunder: async () => storm('#7fb8ff'),
};
