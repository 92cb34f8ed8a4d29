// What a city's state looks like on the world map: protected, on fire, or bound to its place.
import type { Picture } from '../../art/Picture';
import { definitions, glow } from '../../art/paint';
import { flight, partsOf, puff, ring, sign, spark, tracksOf } from './bits';
import type { Skeleton } from './index';

/** Half a ball of thin light over what covers two tiles a side. */
function dome(color: string): Picture {
  // Almost clear in the middle and brightest at the rim, so what stands under the dome can still
  // be seen. The centre of the light sits below the middle of the picture, near the dome's base.
  const light = glow(
    [
      [0, color, 0.02],
      [0.72, color, 0.1],
      [0.94, color, 0.42],
      [1, '#fffbe6', 0.7],
    ],
    { y: 0.62, r: 0.62 },
  );
  const [w, h] = [276, 224];
  // Two half ellipses meet at height 154: the upper one rises 152, to 2 below the top edge, and
  // the lower one sinks 68, to 2 above the bottom. The margin of 2 keeps the shape inside the
  // picture.
  const shape = `M2 ${h - 70}A${w / 2 - 2} ${h - 72} 0 0 1 ${w - 2} ${h - 70}A${w / 2 - 2} 68 0 0 1 2 ${h - 70}Z`;
  return { w, h, svg: `${definitions(light)}<path d="${shape}" fill="${light[1]}"/>` };
}

const chip: Picture = {
  w: 12,
  h: 8,
  svg: '<path d="M1 3L7 1L11 4L5 7Z" fill="#b98a54" stroke="#5a3a20" stroke-width="1"/>',
};

/** Actions are named after how many tiles a side it covers. */
const shield = (color: string) => async (): Promise<Skeleton> => {
  // A single scale key on "all" sets the size for the whole action, while the dome's alpha
  // breathes on its own part. The casts are needed because TypeScript would otherwise read the
  // keys as plain arrays and not as pairs.
  const action = (size: number) => ({
    duration: 3200,
    tracks: {
      all: { scale: [[0, size] as [number, number]] },
      dome: {
        alpha: [
          [0, 0.75, 'swing'],
          [1600, 1, 'swing'],
          [3200, 0.75],
        ] as [number, number, 'swing'][],
      },
    },
  });
  // The anchor 0.69 is the base line of the dome, 154 / 224, so a larger dome grows around its
  // footing. The sizes are half the number of tiles, as the picture is drawn for two: 3 tiles give
  // 1.5.
  return {
    pictures: { dome: dome(color) },
    parts: [
      { name: 'all' },
      { name: 'dome', parent: 'all', picture: 'dome', anchor: [0.5, 0.69], alpha: 0.8 },
    ],
    actions: { 2: action(1), 3: action(1.5), 4: action(2) },
  };
};

async function chengbaohuo(): Promise<Skeleton> {
  const time = 1500;
  // Shared by flames and sparks. 800 and 700 make the 1500 of the action, and so do the 1000 and
  // 500 of the smoke; a change to one of them has to keep that sum.
  const burning = { time: 800, starts: 700, from: [62, 26], glows: true } as const;
  const flames = flight({
    ...burning,
    picture: 'flame',
    count: 16,
    seed: 3,
    way: [10, -62],
    size: [0.5, 1.1],
  });
  const smoke = flight({
    picture: 'smoke',
    count: 8,
    seed: 5,
    time: 1000,
    starts: 500,
    from: [46, 20],
    way: [26, -130],
    size: [0.7, 1.4],
  });
  const sparks = flight({ ...burning, picture: 'spark', count: 8, seed: 9, way: [46, -110] });
  // Lifts all three flights by 24. A piece may have no y, which counts as 0. The lifted copies are
  // what both partsOf and tracksOf get, so parts and tracks speak of the same pieces.
  const all = [...smoke, ...flames, ...sparks].map((part) => ({ ...part, y: (part.y ?? 0) - 24 }));
  return {
    pictures: { flame: puff(46, '#ff8a2a'), smoke: puff(64, '#4a3a3c'), spark: spark(14, '#ffcf62') },
    parts: partsOf(all),
    actions: { chengbaohuo: { duration: time, tracks: tracksOf(all) } },
  };
}

/** Dust and chips fly while a building goes up or comes down. Actions are named after its ground. */
async function JZyanwu(): Promise<Skeleton> {
  // 1100 and 700 fill the 1800 of the action; the chips, with 620 and 1100, are done at 1720.
  const dust = flight({
    picture: 'dust',
    count: 12,
    seed: 6,
    time: 1100,
    starts: 700,
    from: [46, 18],
    way: [34, -56],
    size: [0.6, 1.3],
  });
  const chips = flight({
    picture: 'chip',
    count: 7,
    seed: 11,
    time: 620,
    starts: 1100,
    from: [30, 10],
    way: [44, -52],
    turn: 220,
  });
  // Hanging each piece on "all" lets one scale key size the whole cloud, so the two grounds can
  // share the same flights: 0.8 for one tile, 1.5 for two a side.
  const all = [...dust, ...chips].map((part) => ({ ...part, parent: 'all' }));
  const action = (size: number) => ({
    duration: 1800,
    tracks: { all: { scale: [[0, size]] as [number, number][] }, ...tracksOf(all) },
  });
  return {
    pictures: { dust: puff(56, '#dcc39c'), chip },
    parts: [{ name: 'all' }, ...partsOf(all)],
    actions: { '1x1': action(0.8), '2x2': action(1.5) },
  };
}

/**
 * The ring tightens from 1.12 to 0.9 and opens again around a lock that stays still. It ends at
 * the scale it began with.
 */
const jingu = async (): Promise<Skeleton> => ({
  pictures: { ring: ring(250, '#c58aff'), lock: sign('padlock', 'purple', 44) },
  parts: [
    { name: 'ring', picture: 'ring', y: -62, alpha: 0.6, glows: true },
    { name: 'lock', picture: 'lock', y: -30 },
  ],
  actions: {
    jingu: {
      duration: 1600,
      tracks: {
        ring: {
          scale: [
            [0, 1.12, 'swing'],
            [800, 0.9, 'swing'],
            [1600, 1.12],
          ],
        },
      },
    },
  },
});

/**
 * The shield is called here and gives back a function for each colour, while the others are
 * functions already. So all entries are called in the same way.
 */
export const states = {
  fanghuzhao: shield('#8fd4ff'),
  fanghuzhaojin: shield('#ffd36a'),
  chengbaohuo,
  JZyanwu,
  jingu,
};
