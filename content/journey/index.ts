// Pictures of the journey: the road of a chapter, the land of all ten, their places, and banners of the camp.
import sharp from 'sharp';
import type { Picture } from '../art/Picture';
import { mix } from '../scene/render/color';
import { noise } from '../scene/render/noise';
import { paintPicture } from '../scene/render/picture';
import { pressAll, type Stamp } from '../scene/render/stamps';
import {
  ALLIANCE,
  CAMP,
  CAPITAL,
  FIELD,
  FORTRESS,
  RUINS,
  TENTS,
  TOWN,
  TREASURE,
  VILLAGES,
} from '../world/looks';
import { COUNTRIES, type Country, distances, paintGround, paintWay } from './ground';
import { chapters, curve, LAND, places, type Spot, stops, TRAIL, WAY } from './roads';
import { facesOf, grow, outpost, sight, type Woods } from './things';

/**
 * Wraps raw pixels as a PNG inside an SVG image, so painted ground can serve wherever drawn
 * pictures do. The buffer must hold exactly w * h * 3 bytes, red, green and blue without alpha,
 * row by row; another size does not match what sharp is told here.
 */
export async function asPicture(pixels: Buffer, w: number, h: number): Promise<Picture> {
  const png = await sharp(pixels, { raw: { width: w, height: h, channels: 3 } })
    .png()
    .toBuffer();
  return {
    w,
    h,
    svg: `<image width="${w}" height="${h}" href="data:image/png;base64,${png.toString('base64')}"/>`,
  };
}

/**
 * Rounds to a whole pixel from 0 to `most`. `grow` also asks about points outside the picture, and
 * these read the nearest edge pixel instead of a wrong row of `far`.
 */
const clamp = (value: number, most: number): number => Math.max(0, Math.min(most, Math.round(value)));

/**
 * Height counts 1.3 times, so the room around a spot is a flat ellipse: a room of 78 reaches 78 to
 * the side but 60 up or down. With no spots the result is Infinity, which leaves room everywhere.
 */
const nearest = (spots: readonly Spot[], x: number, y: number): number =>
  Math.min(...spots.map(([a, b]) => Math.hypot(a - x, (b - y) * 1.3)));

/** Away from the road, and from spots that need room. */
export const isFreeOf =
  (
    size: { readonly w: number; readonly h: number },
    far: Float32Array,
    road: number,
    kept: readonly (readonly [readonly Spot[], number])[],
  ) =>
  (x: number, y: number): boolean =>
    (far[clamp(y, size.h - 1) * size.w + clamp(x, size.w - 1)] ?? 0) > road &&
    kept.every(([spots, room]) => nearest(spots, x, y) > room);

// ---- the road of a chapter -------------------------------------------------------------------------------------------

const { grain, wood, iron } = FIELD;
/** Beside the road, where it leaves room. */
const BESIDE: readonly (readonly [name: string, x: number, y: number])[] = [
  ['floor_102301', 330, 130],
  [`build_${grain}`, 90, 170],
  [`build_${VILLAGES[0]}`, 560, 560],
  ['floor_102201', 900, 140],
  [`build_${wood}`, 1100, 665],
  [`build_${ALLIANCE.tower}`, 1290, 110],
  ['floor_102302', 1560, 665],
  [`build_${RUINS[0]}`, 1780, 110],
  ['floor_102202', 1990, 770],
  [`build_${iron}`, 2190, 110],
  [`build_${VILLAGES[1]}`, 2480, 110],
  ['floor_102303', 2760, 130],
  [`build_${RUINS[1]}`, 2680, 560],
  [`build_${FORTRESS[0]}`, 3130, 90],
];
/** The last one is where the fortress stands. */
const FLAGS = ['#a83a2c', '#3f6f9c'];
/**
 * The flags stand at the tenth and twentieth stop, indexes 9 and 19, so `stops` must have an entry
 * for each flag.
 */
const FLAG_EVERY = 10;

/**
 * The distances come first, because both the colour of the road and the room for the woods are
 * read from them. The road starts and ends 60 pixels outside the picture, so that it runs through
 * both edges.
 */
function trail(): Promise<Picture> {
  const far = distances(TRAIL, curve([[-60, 380], ...stops, [TRAIL.w + 60, 390]]));
  const country = (x: number, y: number): Country => {
    // Noise shifts x before the division, which makes the borders between countries wander instead
    // of running straight down. Without a shift, x = 1620 gives 0.5, which `blend` turns into half
    // meadow and half maples.
    const share = (x + 260 * (noise(x / 190, y / 130) - 0.5)) / TRAIL.w;
    return blend([COUNTRIES.meadow, COUNTRIES.meadow, COUNTRIES.maples, COUNTRIES.rocks], share);
  };
  const ground = paintGround(TRAIL, far, country);
  // The first number is the distance from the road. It has to stay below the 110 with which
  // `distances` fills its array, or no place would count as free. The stops and the things beside
  // the road keep room of their own.
  const isFree = isFreeOf(TRAIL, far, 58, [
    [stops, 78],
    [BESIDE.map(([, x, y]) => [x, y]), 120],
  ]);
  const woodsAt = (x: number): Woods =>
    x < 900 ? 'meadow' : x < 1500 ? 'blossoms' : x < 2500 ? 'maples' : 'pines';
  const stamps: Stamp[] = [
    ...grow(TRAIL, woodsAt, isFree),
    ...BESIDE.map(([name, x, y]) => sight(name, [x, y])),
    ...FLAGS.flatMap((color, i) => {
      // For the first flag this is stops[9], at x = 1030.
      const [x, y] = stops[(i + 1) * FLAG_EVERY - 1] ?? [0, 0];
      return outpost(color, [x + 20, y - 62]);
    }),
  ];
  // The stamps are pressed into `ground` itself, so this has to happen before the pixels are
  // encoded.
  pressAll(ground, TRAIL.w, stamps);
  return asPicture(ground, TRAIL.w, TRAIL.h);
}

// ---- the whole land --------------------------------------------------------------------------------------------------

const { meadow, reeds, maples, sands, snow, rocks } = COUNTRIES;
/** From the first place to the last. */
const ON_THE_WAY = [meadow, reeds, maples, sands, snow, rocks, meadow, maples, rocks, snow];
/**
 * One entry for each of the ten places, in the order of `ON_THE_WAY`, so that the trees change
 * together with the ground below them.
 */
const WOODS: readonly Woods[] = [
  ...(['meadow', 'blossoms', 'maples', 'pines', 'pines'] as const),
  ...(['pines', 'blossoms', 'maples', 'pines', 'pines'] as const),
];

/**
 * Spreads the countries evenly over a share from 0 to 1 and mixes the two neighbours of a point.
 * It needs at least two countries. Shares outside the range take the first or the last one.
 */
function blend(countries: readonly Country[], share: number): Country {
  // Stopping at 0.999 keeps the index after `at` inside the list, even at the far end.
  const at = Math.min(0.999, Math.max(0, share)) * (countries.length - 1);
  const [from, to] = [countries[Math.floor(at)], countries[Math.floor(at) + 1]] as [Country, Country];
  // The first 30 percent of a section are purely `from` and the last 30 purely `to`; the change
  // lies between. With four countries a share of 0.5 gives at = 1.5 and part = 0.5.
  const part = Math.min(1, Math.max(0, (at - Math.floor(at) - 0.3) / 0.4));
  return [mix(from[0], to[0], part), mix(from[1], to[1], part), mix(from[2], to[2], part)];
}

/**
 * Share of the way from the lower end: 0 at the first place, y = 2370, and about 0.98 at the last,
 * y = 246. It leaves 0 to 1 near the edges, so those who use it limit the result. With ten
 * entries, place i comes out close to entry i.
 */
const upwards = (y: number): number => (LAND.h - 190 - y) / (LAND.h - 400);

/**
 * Built up like `trail`, but from the bottom to the top: the road enters below the first place and
 * leaves above the last.
 */
function land(): Promise<Picture> {
  const far = distances(LAND, curve([[60, LAND.h + 40], ...places, [420, -60]]));
  const ground = paintGround(LAND, far, (x, y) =>
    blend(ON_THE_WAY, upwards(y + 130 * (noise(x / 150, y / 110) - 0.5))),
  );
  const isFree = isFreeOf(LAND, far, 40, [[places, 128]]);
  // Trees cannot be mixed like colours, so the share is rounded to one kind. The limits matter
  // because `grow` also plants above and below the picture.
  const woodsAt = (_: number, y: number): Woods =>
    WOODS[Math.max(0, Math.min(WOODS.length - 1, Math.round(upwards(y) * (WOODS.length - 1))))] ?? 'pines';
  // Takes its height from the place with this index, counted from 0, and lifts it by `up`; x is
  // given freely. Moving a place therefore moves its neighbour along. Index 1 with `up` 20 gives y
  // = 2114.
  const beside = (name: string, place: number, x: number, up = 0): Stamp =>
    sight(name, [x, (places[place]?.[1] ?? 0) - up]);
  const stamps = [
    ...grow(LAND, woodsAt, isFree),
    beside('floor_102302', 1, 140, 20),
    beside('floor_102201', 2, 610, 40),
    beside('floor_102303', 3, 130, 30),
    beside('floor_102202', 4, 540, 60),
    beside('floor_102301', 6, 130, 20),
    beside('floor_102203', 7, 620, 90),
    beside('floor_102201', 8, 90, 40),
    beside('floor_102202', 9, 560, 60),
  ];
  pressAll(ground, LAND.w, stamps);
  return asPicture(ground, LAND.w, LAND.h);
}

/** What stands at each of the ten places. */
const SIGHTS = [
  ...[`build_${ALLIANCE.tower}`, `build_${VILLAGES[2]}`, `Monster_${CAMP[9]}_icon`, `build_${FORTRESS[0]}`],
  ...[`city_${CAPITAL.tower}_png`, `build_${RUINS[0]}`, `city_${TOWN[0]}_png`, `build_${FORTRESS[1]}`],
  ...[`build_${FORTRESS[2]}`, `city_${CAPITAL.city}_png`],
];
/** Twice as large as they are shown. */
const PLACE = { w: 260, h: 220, density: 2 } as const;

/**
 * Fits one sight into a frame of fixed size, standing on the lower edge. A name that the world
 * does not know rejects the promise.
 */
async function place(name: string): Promise<Picture> {
  const found = facesOf(name);
  if (!found) throw new Error(`Nothing in the world is called ${name}.`);
  const { side, above, faces } = found;
  // Room for the sight before scaling: its footprint grows by 120 across and 60 down for each unit
  // of `side`, and `above` adds the height over it.
  const [w, h] = [side * 120 + 130, side * 60 + above];
  // The tighter direction decides, so nothing is stretched. With side 2 and above 100 the sight is
  // 370 by 220; the width limits it, and the scale becomes 2 * 260 / 370, about 1.41.
  const density = PLACE.density * Math.min(PLACE.w / w, PLACE.h / h);
  const { svg, whole } = await paintPicture(faces(), { w, h, middle: [w / 2, h - side * 30], density });
  const [width, height] = [PLACE.w * PLACE.density, PLACE.h * PLACE.density];
  // Centred across, with the remaining height left free at the top, so that large and small sights
  // share one base line.
  const [left, top] = [(width - w * density) / 2, height - h * density];
  // The offset is measured before scaling and is therefore multiplied by `density` below; without
  // `whole` it counts as zero.
  const { x = 0, y = 0 } = whole ?? {};
  return {
    w: width,
    h: height,
    svg: `<g transform="translate(${left + x * density} ${top + y * density}) scale(${density})">${svg}</g>`,
  };
}

// ---- the road of experience ------------------------------------------------------------------------------------------

/** Tablets see more of the land on both sides. */
const AROUND = { w: 1200, h: WAY.h } as const;

/**
 * Spots are given for a screen 750 wide and moved 225 to the right into the wider picture. Each
 * one has to pass through `inside`, or it would miss the road and the buttons: the first chapter
 * goes from x = 180 to 405.
 */
function way(): Promise<Picture> {
  const inside = ([x, y]: Spot): Spot => [x + (AROUND.w - WAY.w) / 2, y];
  const spots = chapters.map(inside);
  const far = distances(AROUND, curve([inside([40, WAY.h + 40]), ...spots, inside([375, 120])]));
  const ground = paintGround(AROUND, far, (x, y) =>
    blend([maples, meadow, reeds, meadow], (y + 120 * noise(x / 170, y / 120)) / WAY.h),
  );
  const isFree = isFreeOf(AROUND, far, 44, [[spots, 140]]);
  const stamps = [
    ...grow(AROUND, (_, y) => (y < 560 ? 'maples' : y < 1000 ? 'blossoms' : 'meadow'), isFree),
    sight('floor_102201', inside([110, 420])),
    sight('floor_102303', inside([600, 1390])),
    sight('floor_102202', inside([690, 250])),
    sight('floor_102301', inside([90, 860])),
  ];
  pressAll(ground, AROUND.w, stamps);
  return asPicture(ground, AROUND.w, AROUND.h);
}

/** What the chapters are about, from a village to the capital. */
const CHAPTERS = [
  ...[`build_${VILLAGES[1]}`, `build_${ALLIANCE.land}`, `build_${TENTS}`, `city_${TOWN[1]}_png`],
  ...[`build_${ALLIANCE.tower}`, `city_${TOWN[2]}_png`, `city_${CAPITAL.city}_png`],
];

// ---- banners ---------------------------------------------------------------------------------------------------------

const BANNER = { w: 602, h: 230 } as const;

/** Something that stands before its woods. */
export const banner = (land: Country, look: Woods, ...things: readonly Stamp[]): Promise<Picture> =>
  paintBanner(BANNER, land, look, things);

/** As wide as a sheet. */
export const wideBanner = (land: Country, look: Woods, ...things: readonly Stamp[]): Promise<Picture> =>
  paintBanner({ ...BANNER, w: 694 }, land, look, things);

/**
 * The road runs along the lower part and leaves on both sides, whatever the width, since its last
 * spot depends on `w`.
 */
function paintBanner(
  size: { readonly w: number; readonly h: number },
  land: Country,
  look: Woods,
  things: readonly Stamp[],
): Promise<Picture> {
  const { w, h } = size;
  const far = distances(
    size,
    curve([
      [-40, 205],
      [200, 190],
      [420, 205],
      [w + 48, 180],
    ]),
  );
  const ground = paintGround(size, far, () => land);
  const middle = Math.floor(w / 2) - 1;
  // Goes by position alone. Woods fill the strip above 84 and, more than 230 from the middle,
  // reach down to 170, which leaves the centre open for `things`. At a width of 602 the sides are
  // x < 70 and x > 530.
  const isFree = (x: number, y: number): boolean => y < 84 || (Math.abs(x - middle) > 230 && y < 170);
  pressAll(ground, w, [...grow(size, () => look, isFree), ...things]);
  return asPicture(ground, w, h);
}

// ---- the ground on which the camp's troops run ---------------------------------------------------------------------------

const RUN = { w: 1800, h: 220 } as const;
/**
 * Has to divide the width of `RUN` evenly, because the cuts are made at whole pixels: 600 for each
 * part.
 */
const PARTS = 3;
/**
 * Null until the first part is asked for. All parts share this buffer, so nobody may paint into it
 * afterwards.
 */
let run: Buffer | null = null;

/** Painted once for all three parts: what stands on a seam stands on both sides of it. */
function wholeRun(): Buffer {
  // Nothing in this function waits, so parts requested at the same time cannot start a second
  // painting.
  if (run) return run;
  const ground = paintWay(RUN, [96, 190], meadow);
  const plants = grow(
    RUN,
    (x) => (x < 500 ? 'meadow' : x < 1000 ? 'blossoms' : 'maples'),
    (_, y) => y < 70,
  );
  const things = [...plants, outpost('#a83a2c', [420, 74]), sight(`build_${ALLIANCE.tower}`, [1130, 70])];
  // Copies one width to the left and right bring back what hangs over an edge: a stamp with its
  // left at 1750 also gets one at -50. They are new objects, so the stamps in `things` keep their
  // places.
  const around = [-RUN.w, 0, RUN.w].flatMap((by) => things.map((one) => ({ ...one, left: one.left + by })));
  pressAll(ground, RUN.w, around);
  // Kept once all is pressed; if a sight is missing, the error leaves null here and the next call
  // starts anew.
  run = ground;
  return ground;
}

/**
 * Takes parts 0 to 2, which begin at x = 0, 600 and 1200. The cut is turned back into raw pixels,
 * as `asPicture` expects.
 */
async function partOfRun(part: number): Promise<Picture> {
  const w = RUN.w / PARTS;
  const raw = { width: RUN.w, height: RUN.h, channels: 3 } as const;
  const cut = { left: part * w, top: 0, width: w, height: RUN.h };
  return asPicture(await sharp(wholeRun(), { raw }).extract(cut).raw().toBuffer(), w, RUN.h);
}

/**
 * Numbers follow the order of the names, starting with 1, so inserting a name renumbers all after
 * it. An unknown name fails when its picture is painted, not here.
 */
const named = (prefix: string, names: readonly string[]): Record<string, () => Promise<Picture>> =>
  Object.fromEntries(names.map((name, i) => [`${prefix}${i + 1}_png`, () => place(name)]));

/**
 * The values are functions, so loading this module paints none of these pictures.
 */
export const journeyScenes: Record<string, () => Promise<Picture>> = {
  expeditionMaxBg_jpg: land,
  expeditionMaxBg_2_jpg: trail,
  ...named('expeditionBg_', SIGHTS),
  expeditonFBg_1_png: () => partOfRun(0),
  expeditonFBg_2_png: () => partOfRun(1),
  expeditonFBg_3_png: () => partOfRun(2),
  expeditionMinBg_1_png: () => banner(maples, 'maples', sight(`city_${CAPITAL.tower}_png`, [300, 140])),
  expeditionMinBg_2_png: () =>
    banner(
      meadow,
      'blossoms',
      sight(`build_${TREASURE}`, [300, 150]),
      sight(`build_${ALLIANCE.warehouse}`, [120, 140]),
      outpost('#a83a2c', [480, 140]),
    ),
  expeditionMinBg_3_png: () =>
    banner(meadow, 'meadow', outpost('#a83a2c', [170, 140]), sight(`Monster_${CAMP[9]}_icon`, [430, 140])),
  expeditionMinBg_4_png: () =>
    banner(
      rocks,
      'pines',
      outpost('#a83a2c', [300, 140]),
      outpost('#3f6f9c', [130, 165]),
      outpost('#a83a2c', [470, 165]),
    ),
  bgRoadTask_png: way,
  roadTaskBanner_png: () =>
    banner(
      meadow,
      'blossoms',
      sight(`build_${VILLAGES[1]}`, [140, 140]),
      sight(`city_${TOWN[1]}_png`, [420, 130]),
    ),
  ...named('roadCity_', CHAPTERS),
};
