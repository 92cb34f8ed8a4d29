// Pictures of the war for the famous cities: the land of the board, the ground under a chosen and a taken city, banners.
import type { Picture } from '../art/Picture';
import { definitions, glow } from '../art/paint';
import { pressAll } from '../scene/render/stamps';
import { TOWN } from '../world/looks';
import { BOARD, capitalSite, sites } from './cityBoard';
import { COUNTRIES, distances, paintGround } from './ground';
import { asPicture, banner, isFreeOf, wideBanner } from './index';
import { curve } from './roads';
import { grow, outpost, sight } from './things';

/** One road leads past all cities, and ends before the capital. */
const WAY = [1, 0, 3, 4, 7, 6, 5, 2].map((site) => sites[site] ?? capitalSite);

function board(): Promise<Picture> {
  const far = distances(BOARD, curve([...WAY, capitalSite]));
  const ground = paintGround(BOARD, far, () => COUNTRIES.meadow);
  const isFree = isFreeOf(BOARD, far, 30, [[[...sites, capitalSite], 92]]);
  pressAll(
    ground,
    BOARD.w,
    grow(BOARD, (_, y) => (y < 270 ? 'pines' : y < 540 ? 'blossoms' : 'maples'), isFree),
  );
  return asPicture(ground, BOARD.w, BOARD.h);
}

/** Where two alliances wait for the battle: the cities that they fight for stand before it. */
const FIELD = { w: 694, h: 744 } as const;

function field(): Promise<Picture> {
  const far = distances(
    FIELD,
    curve([
      [-60, 650],
      [200, 590],
      [480, 650],
      [760, 590],
    ]),
  );
  const ground = paintGround(FIELD, far, () => COUNTRIES.meadow);
  const isFree = isFreeOf(FIELD, far, 40, []);
  const woods = grow(
    FIELD,
    (x) => (x < 350 ? 'blossoms' : 'maples'),
    (x, y) => isFree(x, y) && (y < 150 || x < 40 || x > 650),
  );
  const camps = [
    outpost('#a83a2c', [110, 690]),
    outpost('#a83a2c', [250, 715]),
    outpost('#3f6f9c', [450, 715]),
    outpost('#3f6f9c', [590, 690]),
  ];
  pressAll(ground, FIELD.w, [...woods, ...camps]);
  return asPicture(ground, FIELD.w, FIELD.h);
}

/** Light on the ground around a city. */
function ring(colour: string): Picture {
  const [w, h] = [360, 200];
  const light = glow([
    [0, colour, 0.85],
    [0.6, colour, 0.5],
    [1, colour, 0],
  ]);
  const line = `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w * 0.42}" ry="${h * 0.4}"`;
  return {
    w,
    h,
    svg: `${definitions(light)}<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="${light[1]}"/>${line} fill="none" stroke="#fff6d8" stroke-width="5" opacity="0.9"/>`,
  };
}

export const cityWarScenes: Record<string, () => Picture | Promise<Picture>> = {
  mc_bg_1_png: field,
  mc_bg_3_png: board,
  mc_bg_2_png: () =>
    banner(
      COUNTRIES.meadow,
      'blossoms',
      sight(`city_${TOWN[0]}_png`, [440, 130]),
      outpost('#3f6f9c', [250, 150]),
    ),
  mc_adImage_png: () =>
    wideBanner(
      COUNTRIES.maples,
      'maples',
      sight(`city_${TOWN[2]}_png`, [347, 130]),
      outpost('#a83a2c', [110, 160]),
      outpost('#3f6f9c', [590, 160]),
    ),
  mcSelect_bg_png: () => ring('#ffd054'),
  mcOccupy_bg_png: () => ring('#e0503a'),
};
