// What grows in the world, built of the same parts as the city's woods.
import type { Vector } from '../movies/figures/vectors';
import { BLOSSOM, MAPLE, OAK, PINE, rock, type TreeLook, tree } from '../scene/props';
import { type Face, surface, turnedOn } from '../scene/render/faces';
import { earth, type Material, plain, water } from '../scene/render/materials';
import { noise, random } from '../scene/render/noise';
import { SCENERY, type Scenery } from './terrain';

/** Places of trees on a tile, from the back to the front. */
const SPOTS: readonly (readonly [x: number, z: number])[] = [
  [4, -40],
  [-24, -14],
  [28, -16],
  [2, -2],
  [-34, 10],
  [30, 14],
  [-6, 30],
];

const TREE = 0.78;

const grove =
  (...looks: TreeLook[]) =>
  (seed: number): Face[] =>
    SPOTS.filter((_, i) => i !== seed % SPOTS.length).flatMap(([x, z], i) => {
      const at: Vector = [x + random(i, seed) * 14 - 7, 0, z + random(seed, i) * 12 - 6];
      return tree(
        at,
        TREE * (0.8 + 0.4 * random(i + 9, seed)),
        looks[i % looks.length] ?? PINE,
        seed * 7 + i,
      );
    });

const PEAK = plain('#998d94', { grain: 0.45 });

/** A steep rock whose ridges run down from its top. */
function crag([x, y, z]: Vector, wide: number, height: number, seed: number): Face[] {
  const [rings, sides] = [12, 26];
  const rows = Array.from({ length: rings + 1 }, (_, i) => {
    const up = i / rings;
    return Array.from({ length: sides + 1 }, (_, k): Vector => {
      // Where the surface meets itself it looks away from us.
      const angle = ((k % sides) / sides) * 2 * Math.PI + Math.PI;
      const ridge = noise(seed * 9.3 + 4 * Math.sin(angle), seed + 4 * Math.cos(angle) + up * 1.6);
      const far = wide * (1 - up) ** 0.85 * (0.55 + 0.8 * ridge);
      const lean = (noise(seed, up * 2) - 0.5) * wide * 0.4 * up;
      return [x + Math.sin(angle) * far + lean, y + up * height, z + Math.cos(angle) * far];
    });
  });
  return surface(rows, PEAK);
}

const peak = (seed: number): Face[] => [
  ...crag([-8, 0, -34], 86, 178, seed),
  ...crag([62, 0, -8], 60, 112, seed + 3),
  ...crag([-66, 0, 4], 56, 96, seed + 5),
  ...crag([6, 0, 52], 52, 54, seed + 8),
  ...FOOT.flatMap(([x, z], i) => tree([x, 0, z], 0.62 + 0.2 * random(i, seed), PINE, seed + i)),
];
const FOOT = [
  [-108, 16],
  [-84, 44],
  [-50, 66],
  [-26, 92],
  [48, 84],
  [72, 56],
  [104, 22],
] as const;

const SHORE = earth('#8f8358');

/** From the shore to the middle: narrower by so many pixels, and deeper. */
const WATERS = [
  [0, water('#8fb3ab')],
  [5, water('#6c9aa6')],
  [14, water('#527f9c')],
  [28, water('#426a8d')],
] as const;

/** Round pools that run into each other, with stones and bushes on their shore. */
function pond(seed: number): Face[] {
  const pools = [0, 1, 2, 3].map((i): readonly [x: number, z: number, r: number] => [
    (i - 1.5) * 62,
    (random(i, seed) - 0.5) * 90,
    58 + 34 * random(seed, i + 4),
  ]);
  const discs = (material: Material, height: number, less: number) =>
    pools.flatMap(([x, z, r]) =>
      turnedOn(
        [
          [r - less, 0],
          [r - less - 1, height],
          [0.1, height],
        ],
        [x, 0, z],
        material,
        { sides: 40 },
      ),
    );
  return [
    ...discs(SHORE, 0.6, -7),
    ...WATERS.flatMap(([less, look], i) => discs(look, 1.2 + 0.4 * i, less)),
    ...pools.flatMap(([x, z, r], i) => [
      ...rock([x + r * 0.7, 2, z + r * 0.72], 7 + 5 * random(i, seed + 2), seed + i),
      ...(i % 2 === 0 ? tree([x - r * 0.5, 0, z - r * 0.9], 0.7, BLOSSOM, seed + i) : []),
    ]),
  ];
}

const stones = (seed: number): Face[] => [
  ...rock([-14, 4, -8], 18, seed),
  ...rock([16, 3, 6], 12, seed + 4),
  ...rock([-2, 2, 22], 7, seed + 7),
];

const MAKERS: Record<Scenery, (seed: number) => Face[]> = {
  pond,
  peak,
  pines: grove(PINE),
  leaves: grove(OAK, OAK, MAPLE),
  blossoms: grove(BLOSSOM, PINE, BLOSSOM),
  rocks: stones,
};

export interface Sight {
  /** Name of the picture. */
  name: string;
  /** Tiles along one side. */
  side: number;
  /** Room above its ground. */
  above: number;
  faces(): Face[];
}

export const scenery: readonly Sight[] = (Object.keys(SCENERY) as Scenery[]).flatMap((kind) =>
  SCENERY[kind].ids.map((id, i) => ({
    name: `floor_${id}`,
    side: Math.sqrt(SCENERY[kind].size),
    above: kind === 'peak' ? 90 : 50,
    faces: () => MAKERS[kind](i * 3 + 2),
  })),
);
