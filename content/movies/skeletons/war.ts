// The war between servers: the island under each city, with the surf around it, and the search for a player.

import type { Picture } from '../../art/Picture';
import { blurred, definitions, glow } from '../../art/paint';
import { OAK, PINE, rock, tree } from '../../scene/props';
import { type Face, surface } from '../../scene/render/faces';
import { earth, type Material, plain } from '../../scene/render/materials';
import { noise } from '../../scene/render/noise';
import { paintPicture } from '../../scene/render/picture';
import type { Vector } from '../figures/vectors';
import { ring, shine } from './bits';
import type { Skeleton } from './index';

/** Half of the city's ground is 120 wide; round it goes a green, a cliff and a beach. */
const RADIUS = 158;
const HEIGHT = 22;
/** What a height looks like from above at a slant. */
const SEEN = Math.sqrt(0.75);
const SIDES = 56;

const GRASS = earth('#8f9650');
const CLIFF = plain('#a08a7c', { grain: 0.45 });
const SAND = earth('#dfc08c');

/** Coves and headlands. */
const coast = (angle: number): number =>
  0.9 + 0.26 * noise(20 + 1.6 * Math.sin(angle), 40 + 1.6 * Math.cos(angle));

function band(profile: readonly (readonly [share: number, height: number])[], material: Material): Face[] {
  const rings = profile.map(([share, height]) =>
    Array.from({ length: SIDES + 1 }, (_, i): Vector => {
      const angle = ((i % SIDES) / SIDES) * 2 * Math.PI + Math.PI;
      const far = RADIUS * share * coast(angle);
      return [Math.sin(angle) * far, height, Math.cos(angle) * far];
    }),
  );
  // Grass and sand run over the ground, not round its middle.
  const isFlat = material !== CLIFF;
  return surface(
    rings,
    material,
    isFlat ? rings.map((ringOf) => ringOf.map(([x, , z]) => [x, z])) : undefined,
  );
}

const PLANTS = [
  [-138, -14, OAK],
  [-122, -52, PINE],
  [-96, -84, PINE],
  [126, -46, OAK],
  [142, -8, PINE],
  [100, -86, OAK],
  [-10, -142, PINE],
  [26, -138, OAK],
] as const;

const island = (): Face[] => [
  ...band(
    [
      [1.17, 0],
      [1.12, 2.5],
      [1, 4],
    ],
    SAND,
  ),
  ...band(
    [
      [1.02, 3],
      [0.985, HEIGHT * 0.55],
      [0.965, HEIGHT],
    ],
    CLIFF,
  ),
  ...band(
    [
      [0.965, HEIGHT],
      [0.5, HEIGHT + 0.4],
      [0.01, HEIGHT + 0.5],
    ],
    GRASS,
  ),
  ...PLANTS.flatMap(([x, z, look], i) =>
    tree([x * 0.92, HEIGHT, z * 0.92], 0.62 + (i % 3) * 0.1, look, i + 3),
  ),
  ...rock([-150, 2, 66], 13, 4),
  ...rock([152, 1, 58], 10, 9),
  ...rock([70, 2, 152], 9, 2),
];

const CANVAS = { w: 460, h: 330, middle: [230, 190], density: 1.5 } as const;

/** A broken ring of foam as the coast runs. */
function surf(share: number, dash: string): Picture {
  const [w, h] = [440, 240];
  const points = Array.from({ length: SIDES }, (_, i) => {
    const angle = (i / SIDES) * 2 * Math.PI;
    const far = RADIUS * share * coast(angle);
    return `${(w / 2 + Math.sin(angle) * far).toFixed(1)} ${(h / 2 + (Math.cos(angle) * far) / 2).toFixed(1)}`;
  });
  const line = (width: number, opacity: number): string =>
    `<path d="M${points.join('L')}Z" fill="none" stroke="#fff6e4" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${dash}" opacity="${opacity}"/>`;
  return { w, h, svg: `${blurred(line(9, 0.45), 4)}${line(2.5, 0.8)}` };
}

const SURF = 4200;

async function kuafudikuai(): Promise<Skeleton> {
  return {
    density: 1.5,
    pictures: {
      isle: await paintPicture(island(), CANVAS),
      near: surf(1.2, '46 12 18 16'),
      far: surf(1.27, '28 22 60 26'),
    },
    // The top of the island is the ground on which the city stands.
    parts: [
      { name: 'far', picture: 'far', y: HEIGHT * SEEN },
      { name: 'near', picture: 'near', y: HEIGHT * SEEN },
      {
        name: 'isle',
        picture: 'isle',
        y: HEIGHT * SEEN,
        anchor: [CANVAS.middle[0] / CANVAS.w, CANVAS.middle[1] / CANVAS.h],
      },
    ],
    actions: {
      kuafudikuai: {
        duration: SURF,
        tracks: {
          far: {
            scale: [
              [0, 1.05, 'swing'],
              [SURF / 2, 0.97, 'swing'],
              [SURF, 1.05],
            ],
            alpha: [
              [0, 0.1, 'swing'],
              [SURF / 2, 0.9, 'swing'],
              [SURF, 0.1],
            ],
          },
          near: {
            scale: [
              [0, 0.98, 'swing'],
              [SURF / 2, 1.03, 'swing'],
              [SURF, 0.98],
            ],
            alpha: [
              [0, 1, 'swing'],
              [SURF / 2, 0.45, 'swing'],
              [SURF, 1],
            ],
          },
        },
      },
    },
  };
}

/** A beam that goes round over a dish of rings. */
function beam(size: number): Picture {
  const c = size / 2;
  const light = glow([
    [0, '#ffe9b0', 0.9],
    [1, '#ffb84a', 0],
  ]);
  return {
    w: size,
    h: size,
    svg: `${definitions(light)}<path d="M${c} ${c}L${c} 6A${c - 6} ${c - 6} 0 0 1 ${c + (c - 6) * 0.78} ${c - (c - 6) * 0.62}Z" fill="${light[1]}"/>`,
  };
}

function dish(size: number): Picture {
  const c = size / 2;
  const circles = [0.32, 0.64, 0.96].map(
    (share) =>
      `<circle cx="${c}" cy="${c}" r="${(c - 6) * share}" fill="none" stroke="#ffd873" stroke-width="3" opacity="${1.1 - share * 0.5}"/>`,
  );
  return {
    w: size,
    h: size,
    svg: `<circle cx="${c}" cy="${c}" r="${c - 6}" fill="#1b2740" opacity="0.6"/>${circles.join('')}<path d="M${c} 8V${size - 8}M8 ${c}H${size - 8}" stroke="#ffd873" stroke-width="1.5" opacity="0.5"/>`,
  };
}

const SEARCH = 1800;

const leida = async (): Promise<Skeleton> => ({
  pictures: { dish: dish(420), beam: beam(420), found: ring(150, '#ffc65a'), point: shine(56, '#ff9a4a') },
  parts: [
    { name: 'dish', picture: 'dish' },
    { name: 'beam', picture: 'beam', glows: true },
    { name: 'found', picture: 'found', x: 74, y: -58, alpha: 0.9, glows: true },
    { name: 'point', picture: 'point', x: 74, y: -58, glows: true },
  ],
  actions: {
    leida: {
      duration: SEARCH,
      times: 1,
      tracks: {
        dish: {
          alpha: [
            [0, 0],
            [200, 1],
            [1600, 1],
            [SEARCH, 0],
          ],
          scale: [
            [0, 0.8, 'swing'],
            [260, 1],
          ],
        },
        beam: {
          rotation: [
            [0, 0],
            [SEARCH, 760],
          ],
          alpha: [
            [0, 0],
            [200, 1],
            [1500, 1],
            [1700, 0],
          ],
        },
        point: {
          alpha: [
            [0, 0],
            [1000, 0],
            [1120, 1],
            [1600, 1],
            [SEARCH, 0],
          ],
        },
        found: {
          alpha: [
            [0, 0],
            [1000, 0],
            [1080, 1],
            [1600, 0],
          ],
          scale: [
            [0, 0.2],
            [1000, 0.2, 'sineOut'],
            [1600, 1.5],
          ],
        },
      },
    },
  },
});

/** Light behind the sign of what can be entered now. */
const chuansong = async (): Promise<Skeleton> => ({
  pictures: { ring: ring(150, '#ffc65a'), shine: shine(120, '#ffb84a') },
  parts: [
    { name: 'shine', picture: 'shine', alpha: 0.8, glows: true },
    { name: 'ring', picture: 'ring', alpha: 0.9, glows: true },
  ],
  actions: {
    chuansong: {
      duration: 1600,
      tracks: {
        shine: {
          scale: [
            [0, 0.8, 'swing'],
            [800, 1.1, 'swing'],
            [1600, 0.8],
          ],
        },
        ring: {
          scale: [
            [0, 0.4, 'sineOut'],
            [1600, 1.3],
          ],
          alpha: [
            [0, 1],
            [1600, 0],
          ],
        },
      },
    },
  },
});

export const war = { kuafudikuai, leida, chuansong };
