// What stands around the field: the town with its gate, the attackers' camp, woods and rocks. Armies need the rest.
import { houses, tower as pagoda, RICH, SLATE } from '../buildings/houses';
import { gatehouse, lamps, stretch, tower } from '../ground/walls';
import { bar, GOLD } from '../parts';
import {
  BLOSSOM,
  banner,
  barrel,
  brazier,
  crate,
  drum,
  fence,
  MAPLE,
  OAK,
  PINE,
  rack,
  rock,
  sack,
  tent,
  tree,
  WOOD,
} from '../props';
import { box, type Face, moved } from '../render/faces';
import { boards } from '../render/materials';
import { noise, random } from '../render/noise';
import { painted, type Reach, type Stamp, stamp } from '../render/stamps';
import { HEIGHT, WIDTH } from './terrain';

type Place = readonly [x: number, y: number];

interface Thing {
  at: Place;
  faces: Face[];
  reach: Reach;
}

/** A wall between two places of the map. */
function wall([ax, ay]: Place, [bx, by]: Place): Thing {
  // Depth is drawn at half its size on the map, so a difference in y counts double in the model.
  // From [304, 366] to [424, 250] dx is 120 and dz is -232: a wall about 261 long, turned by about
  // 63 degrees.
  const [dx, dz] = [bx - ax, (by - ay) * 2];
  const length = Math.hypot(dx, dz);
  const turn = (Math.atan2(-dz, dx) * 180) / Math.PI;
  // The wall is built around its own centre, so it's placed at the middle of both ends. Four more
  // units of length let neighbours overlap. Sideways it can take up half its length, but up and
  // down a quarter, as depth is halved; the rest is room for its height.
  return {
    at: [(ax + bx) / 2, (ay + by) / 2],
    faces: moved([...stretch(length + 4), ...lamps(length)], [0, 0, 0], turn),
    reach: [length / 2 + 110, length / 4 + 120, length / 4 + 60],
  };
}

const corner = (at: Place): Thing => ({ at, faces: tower(), reach: [170, 170, 60] });
/**
 * A level without an entry in `houses` gives no faces, so the place stays empty instead of
 * failing.
 */
const house = (at: Place, level: number, turn = -45): Thing => ({
  at,
  faces: moved(houses[level]?.() ?? [], [0, 0, 0], turn, 0.8),
  reach: [170, 190, 80],
});

/** Nobody comes out any more. */
const closed: readonly Face[] = [
  ...[-11, 11].flatMap((x) => box({ at: [x, 0, 35], size: [21, 50, 3] }, boards('#8e3526', 7))),
  ...[-16, -6, 6, 16].flatMap((x) =>
    [9, 20, 31, 42].flatMap((y) => box({ at: [x, y, 37], size: [3, 3, 2] }, GOLD)),
  ),
];

/**
 * Neighbouring walls share a place, and a corner tower covers the joint: [424, 250] and [512, 92]
 * must be moved in all their entries at once. The first wall begins and the last one ends outside
 * the picture, so that no loose end shows.
 */
const town = (): readonly Thing[] => [
  house([40, 230], 4),
  house([300, 232], 3),
  house([110, 118], 6),
  house([392, 112], 5),
  house([262, 60], 4),
  {
    at: [196, 232],
    faces: pagoda(
      [0, 0, 0],
      [
        { w: 96, d: 96, look: { ...RICH, height: 42 } },
        { w: 76, d: 76, look: { ...RICH, height: 36 } },
        { w: 58, d: 58, look: { ...RICH, height: 32 } },
        { w: 42, d: 42, look: { ...RICH, height: 28, bay: 12 } },
      ],
      SLATE,
    ),
    reach: [190, 290, 70],
  },
  wall([-60, 330], [96, 366]),
  { at: [200, 372], faces: [...gatehouse, ...closed], reach: [280, 250, 70] },
  wall([304, 366], [424, 250]),
  corner([424, 250]),
  wall([424, 250], [512, 92]),
  corner([512, 92]),
  wall([512, 92], [640, -30]),
];

const BLUE = '#2f6db0';
/**
 * Built anew at each call, and called twice: `standing` paints these things, `woods` takes their
 * places to keep plants off them. A tent moved here takes its clearing along.
 */
const camp = (): readonly Thing[] => [
  { at: [792, 1140], faces: tent([0, 0, 0], 46, 76, BLUE), reach: [150, 120, 60] },
  { at: [905, 1086], faces: tent([0, 0, 0], 38, 64, '#e6d3ae'), reach: [130, 110, 50] },
  { at: [902, 1196], faces: tent([0, 0, 0], 42, 70, BLUE), reach: [140, 120, 60] },
  { at: [716, 1168], faces: banner([0, 0, 0], 92, BLUE, 22), reach: [90, 120, 40] },
  { at: [846, 1042], faces: banner([0, 0, 0], 84, BLUE, 20), reach: [90, 120, 40] },
  { at: [836, 1206], faces: brazier([0, 0, 0], 1.5), reach: [90, 80, 50] },
  { at: [738, 1216], faces: drum([0, 0, 0], 1.6), reach: [70, 70, 40] },
  { at: [786, 1232], faces: [...rack([0, 0, 0]), ...barrel([30, 0, 6], 1.2)], reach: [90, 70, 40] },
  {
    at: [664, 1204],
    faces: [...crate([0, 0, 0], 15), ...crate([17, 0, 5], 12), ...sack([4, 0, 18], 2)],
    reach: [70, 50, 40],
  },
  { at: [690, 1262], faces: fence([-60, 0, 0], [70, 0, 40], 15), reach: [120, 50, 50] },
];

/** Stakes bound crosswise: what stops riders. */
const barrier = (turn: number): Face[] => {
  // Twelve stakes, two at each of six places. A pair starts at z 12 and -12 and changes sides on
  // its way up to 34, so both cross at height 17, just where the beam runs.
  const stakes = [-34, -20, -6, 8, 22, 36].flatMap((x) =>
    [-1, 1].flatMap((side) =>
      bar(
        [
          [x, 0, side * 12],
          [x + 3, 34, side * -12],
        ],
        1.8,
        WOOD,
        0.6,
      ),
    ),
  );
  const beam = bar(
    [
      [-44, 17, 0],
      [46, 17, 0],
    ],
    2.4,
    WOOD,
  );
  return moved([...stakes, ...beam], [0, 0, 0], turn);
};

/** What earlier battles have left: torn flags, stakes, and arrows in the ground. */
const arrow = (lean: number): Face[] =>
  bar(
    [
      [0, 0, 0],
      [lean, 22, -5],
    ],
    0.8,
    WOOD,
  );
const traces = (): readonly Thing[] => [
  { at: [112, 470], faces: barrier(-14), reach: [90, 60, 40] },
  { at: [320, 436], faces: barrier(20), reach: [90, 60, 40] },
  { at: [650, 1120], faces: barrier(24), reach: [90, 60, 40] },
  { at: [112, 706], faces: banner([0, 0, 0], 58, '#a83a2c', 15), reach: [70, 80, 30] },
  { at: [886, 872], faces: banner([0, 0, 0], 62, BLUE, 15), reach: [70, 80, 30] },
  ...Array.from({ length: 34 }, (_, i): Thing => {
    // Both are measured from the middle of the field, 500 and 757, and then turned by the slope of
    // the armies' lines: 0.93 and 0.37 are cosine and sine of the 21.5 degrees in terrain.ts.
    // Another slope there needs other numbers here.
    const along = random(i, 3) * 900 - 450;
    const across = (random(i, 8) - 0.5) * 300;
    return {
      at: [500 + along * 0.93 - across * 0.37, 757 + along * 0.37 + across * 0.93],
      faces: arrow((random(i, 5) - 0.5) * 26),
      reach: [40, 30, 20],
    };
  }),
  ...[
    [64, 850],
    [44, 1290],
    [250, 1380],
    [470, 1400],
    [958, 480],
    [880, 610],
    [660, 1330],
  ].map(
    ([x = 0, y = 0], i): Thing => ({
      at: [x, y],
      reach: [70, 60, 26],
      faces: tree([0, 0, 0], 0.8 + (i % 3) * 0.12, i % 2 ? OAK : MAPLE, i),
    }),
  ),
  ...[
    [352, 520],
    [830, 760],
    [180, 800],
    [650, 930],
    [60, 1230],
    [960, 560],
  ].map(
    ([x = 0, y = 0], i): Thing => ({
      at: [x, y],
      faces: rock([0, 1, 0], 7 + (i % 3) * 3, i),
      reach: [40, 24, 18],
    }),
  ),
];

/** Where nobody fights. */
function isWild(x: number, y: number): boolean {
  // Makes the borders ragged. With edge at 0, the lower right corner begins at x 1000 where y
  // passes 1450 - 300 / 1.1, about 1177.
  const edge = 46 * noise(x / 70 + 8, y / 60);
  const isBehindEnemy = x > 560 && y < 96 + edge + Math.max(0, x - 620) * 0.16;
  const isLeft = x < 26 + edge && y > 430 && y < 790;
  const isRight = x > 968 - edge && y > 690;
  const isCorner = x - 700 > (1450 - y) * 1.1 - edge * 2;
  const isFoot = y > 1462 - edge * 0.5;
  return isBehindEnemy || isLeft || isRight || isCorner || isFoot;
}

const grown = (faces: Face[], size: number): { faces: Face[]; reach: Reach } => ({
  faces,
  reach: [90 * size, 70 * size, 26 * size],
});
/**
 * The order matters, as `woods` picks by index: 0 to 2 are pines, 3 and 4 maples, 5 an oak, 6 a
 * tree in blossom, 7 and 8 rocks.
 */
const plants = () => [
  ...[1, 2, 3].map((seed) => grown(tree([0, 0, 0], 1.15 + seed * 0.16, PINE, seed), 1.7)),
  ...[1, 2].map((seed) => grown(tree([0, 0, 0], 1.2, MAPLE, seed), 1.6)),
  grown(tree([0, 0, 0], 1.2, OAK, 4), 1.6),
  grown(tree([0, 0, 0], 1.15, BLOSSOM, 2), 1.6),
  grown(rock([0, 4, 0], 18, 3), 1),
  grown(rock([0, 6, 0], 27, 6), 1.2),
];
const STEP = { x: 50, y: 27 };

function woods(): Stamp[] {
  const tents = camp();
  // Nine pictures are painted once and then stamped many times, which spares painting the faces of
  // every plant.
  const pictures = plants().map(({ faces, reach }) => ({ picture: painted(faces, reach), reach }));
  const found: Stamp[] = [];
  // Rows and columns run on past the edges, so that plants rooted outside can still reach into the
  // picture.
  for (let row = 0; row * STEP.y < HEIGHT + 60; row++) {
    for (let column = -1; column * STEP.x < WIDTH + 60; column++) {
      // Odd rows begin half a step, 25 pixels, further right, and chance shifts each plant
      // besides, so that no grid shows.
      const x = (column + (row & 1) / 2 + random(column + 9, row) * 0.7) * STEP.x;
      const y = (row + random(column, row + 70) * 0.8) * STEP.y;
      // As y counts double, the clearing around each thing of the camp is an ellipse: 124 to
      // either side, 62 up and down.
      if (!isWild(x, y) || tents.some(({ at }) => Math.hypot(at[0] - x, (at[1] - y) * 2) < 124)) continue;
      const belt = noise(x / 150 + 30, y / 110 + 12);
      const pick = random(column + 40, row + 11);
      // Rocks go first, wherever pick is above 0.9. Otherwise the slow noise of belt forms groves:
      // maples above 0.6, oak and blossom below 0.24, pines between. Row and column just alternate
      // the pictures within a kind.
      const kind =
        pick > 0.9 ? 7 + (row & 1) : belt > 0.6 ? 3 + (column & 1) : belt < 0.24 ? 5 + (row & 1) : row % 3;
      const plant = pictures[kind];
      if (plant) found.push(stamp(plant.picture, [x, y], plant.reach));
    }
  }
  return found;
}

export function standing(): Stamp[] {
  const built = [...town(), ...camp(), ...traces()].map(({ at, faces, reach }) =>
    stamp(painted(faces, reach), at, reach),
  );
  return [...woods(), ...built];
}
