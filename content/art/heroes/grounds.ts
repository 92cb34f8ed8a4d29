// Where heroes are met: a terrace over the mountains in the light of their quality, the hall and its library.
import { times } from '../dusk/dice';
import { mountains } from '../dusk/mountains';
import type { Picture } from '../Picture';
import { blurred, definitions, glow, gradient } from '../paint';
import { heroImages } from '../portraits/heroes';

/**
 * Paints one terrace in five lights and places heroes on it. A quality from 0 to 4 picks the
 * light, terrace draws the whole ground at full size, and stage cuts a window out of it, adds the
 * figures and darkens the left side. The horizon ties them together: terrace builds everything
 * around it, and stage uses it to decide how far to shift the ground up. Other pictures come in
 * through stage, while the hero backgrounds take terrace directly.
 */
const SIZE = { w: 913, h: 1624 } as const;
const MIDDLE = SIZE.w / 2;
const HORIZON = 700;

interface Light {
  sky: readonly [string, string, string];
  /** Laid over the mountains. */
  tint: string;
  /**
   * Also colours the haze along the horizon and the sheen on the floor, so one value keeps the
   * light consistent.
   */
  moon: string;
}

/** Without quality, then green, blue, purple and orange. */
const LIGHTS: readonly Light[] = [
  { sky: ['#16243a', '#3a4a68', '#a89a94'], tint: '#24344e', moon: '#f4e8d0' },
  { sky: ['#0f2a2a', '#2f6a52', '#c8d89a'], tint: '#17503a', moon: '#eafac8' },
  { sky: ['#0e2040', '#2c5a94', '#b4dcf0'], tint: '#16407a', moon: '#e0f4ff' },
  { sky: ['#1c1238', '#5a3a8a', '#e4b4e4'], tint: '#482a7c', moon: '#fbe4ff' },
  { sky: ['#3a141c', '#b0482c', '#ffc878'], tint: '#8a3218', moon: '#fff2c4' },
];

function terrace({ sky, tint, moon }: Light): Picture {
  // The third colour is reached at 0.43 of the height, about y 698, right where the floor begins.
  const air = gradient([
    [0, sky[0]],
    [0.22, sky[1]],
    [0.43, sky[2]],
    [1, sky[2]],
  ]);
  // The steep fall between 0.42 and 0.46 is the moon's edge, 181 to 198 pixels from its middle at
  // a radius of 430; beyond it only the halo fades.
  const halo = glow([
    [0, moon, 0.95],
    [0.42, moon, 0.85],
    [0.46, moon, 0.4],
    [1, moon, 0],
  ]);
  const floor = gradient([
    [0, '#54465a'],
    [0.12, '#2c2638'],
    [1, '#10131f'],
  ]);
  const shine = glow([
    [0, moon, 0.5],
    [1, moon, 0],
  ]);
  // Nine joints that spread towards us: 60 apart at the horizon, 420 at the lower edge. The fifth
  // runs straight down at 456.5, the first from 216.5 far out past the left side.
  const joints = times(9, (i) => {
    const x = MIDDLE + (i - 4) * 60;
    return `M${x} ${HORIZON}L${MIDDLE + (i - 4) * 420} ${SIZE.h}`;
  });
  // The gaps grow with the square of i, which gives the floor its depth: rows at 708, 740, 808 and
  // so on to 1440.
  const rows = times(7, (i) => `M0 ${HORIZON + 8 + i * i * 18 + i * 14}H${SIZE.w}`);
  const post = (x: number): string =>
    `<path d="M${x - 13} ${HORIZON + 6}V${HORIZON - 84}H${x + 13}V${HORIZON + 6}Z" fill="#6d5a64"/><path d="M${x - 16} ${HORIZON - 84}Q${x} ${HORIZON - 124} ${x + 16} ${HORIZON - 84}Z" fill="#8a7278"/>`;
  const posts = times(8, (i) => post(50 + i * 116));
  // Order makes the depth. Mountains and tint reach below the horizon and the floor, drawn later,
  // hides their lower edges; it covers the feet of the posts as well.
  return {
    ...SIZE,
    svg: [
      definitions(air, halo, floor, shine),
      `<rect width="100%" height="100%" fill="${air[1]}"/>`,
      `<circle cx="${MIDDLE}" cy="330" r="430" fill="${halo[1]}"/>`,
      mountains(SIZE.w, HORIZON + 60),
      `<rect width="100%" height="${HORIZON + 20}" fill="${tint}" opacity="0.2"/>`,
      blurred(
        `<ellipse cx="${MIDDLE}" cy="${HORIZON - 40}" rx="620" ry="60" fill="${moon}" opacity="0.3"/>`,
        30,
      ),
      `<path d="M0 ${HORIZON - 58}H${SIZE.w}V${HORIZON - 44}H0ZM0 ${HORIZON - 26}H${SIZE.w}V${HORIZON - 14}H0Z" fill="#5a4854"/>${posts}`,
      `<rect y="${HORIZON}" width="100%" height="100%" fill="${floor[1]}"/>`,
      `<path d="${joints}${rows}" stroke="#0c0d16" stroke-width="3" opacity="0.5" fill="none"/>`,
      `<ellipse cx="${MIDDLE}" cy="${HORIZON + 40}" rx="420" ry="90" fill="${shine[1]}"/>`,
    ].join(''),
  };
}

function shadow(): Picture {
  const dark = glow([
    [0, '#05070e', 0.75],
    [0.6, '#05070e', 0.45],
    [1, '#05070e', 0],
  ]);
  return {
    w: 520,
    h: 120,
    svg: `${definitions(dark)}<ellipse cx="260" cy="60" rx="260" ry="60" fill="${dark[1]}"/>`,
  };
}

/**
 * Only size and quality are required. A quality outside 0 to 4 finds no light, and terrace then
 * throws.
 */
export interface Stage {
  w: number;
  h: number;
  /** Whose light it has: 0 to 4. */
  quality: number;
  /** From the right; the first is the tallest. */
  heroes?: readonly number[];
  /** Height of the first, and how far its feet are below the edge. */
  high?: number;
  /** What lies before them. */
  things?: string;
  /** How dark the left side is, where texts stand. */
  shade?: number;
}

/** The terrace behind some heroes, who stand at its right side. */
export function stage({
  w,
  h,
  quality,
  heroes = [],
  high = h * 1.15,
  things = '',
  shade = 0.85,
}: Stage): Picture {
  const dark = gradient(
    [
      [0, '#0a1020', shade],
      [0.55, '#0a1020', shade * 0.4],
      [1, '#0a1020', 0],
    ],
    0,
  );
  const figures = heroes.map((hero, place) => {
    // A hero without a picture makes this call throw. The size is split off because it becomes the
    // viewBox below.
    const { svg, ...size } = (heroImages[`HeroImage_${hero}_png`] as () => Picture)();
    // Those behind are 0.87 as tall and each stands 0.4 of high further left. On a banner of 674
    // by 330 the first is 379.5 tall at x 412, the second 330 tall at x 260.
    const [height, x] = [place === 0 ? high : high * 0.87, w - high * 0.69 - place * high * 0.4];
    // The feet sink by a share of high, not of the own height, so all stand on one line.
    return `<svg x="${x}" y="${h - height + high * 0.16}" width="${height * 0.75}" height="${height}" viewBox="0 0 ${size.w} ${size.h}">${svg}</svg>`;
  });
  // Centres the terrace and lifts it until the horizon is 50 above the lower edge: a height of 330
  // gives -420. From 750 on it stays at 0, as moving down would bare the top. Figures are reversed
  // so that the first is drawn last, in front. The shade covers them too, but not the things.
  return {
    w,
    h,
    svg: `${definitions(dark)}<svg x="${(w - SIZE.w) / 2}" y="${Math.min(0, h - HORIZON - 50)}" width="${SIZE.w}" height="${SIZE.h}">${terrace(LIGHTS[quality] as Light).svg}</svg>${figures.reverse().join('')}<rect width="100%" height="100%" fill="${dark[1]}"/>${things}`,
  };
}

const banner = (quality: number, ...heroes: readonly number[]): Picture =>
  stage({ w: 674, h: 330, quality, heroes });

export const heroGrounds: Record<string, () => Picture> = {
  bannerNormal_png: () => banner(2, 1007, 1010),
  bannerSpecial_png: () => banner(4, 1019, 1021),
  bannerPurple_png: () => banner(3, 1013, 1017),
  bannerFriend_png: () => banner(1, 1003, 1001),
  // Has the purple light of quality 3.
  bgHeroPub_png: () => terrace(LIGHTS[3] as Light),
  ...Object.fromEntries(LIGHTS.map((light, quality) => [`bgHeroInfo_${quality}_png`, () => terrace(light)])),
  bgShandow_png: shadow,
};
