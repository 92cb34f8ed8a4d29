// The divine beasts: the sky of each, and its sign of light.
import { iconShape } from './icon';
import type { Picture, Pictures } from './Picture';
import { blurred, definitions, glow, gradient, inside, raised } from './paint';

export const SIZE = 128;
/**
 * Side of the grid on which iconShape's outlines are scaled: in sign() 220 / 512 makes them about
 * 0.43 as large.
 */
const ICON = 512;

interface Beast {
  icon: string;
  /** Of the sky behind: near the beast, and at the edge. */
  sky: [near: string, far: string];
  body: [light: string, middle: string, dark: string];
  flip?: boolean;
}

/** By row of table GodBeast. */
const BEASTS: readonly Beast[] = [
  { icon: 'dragon-head', sky: ['#5ad8e8', '#0c2a5a'], body: ['#f0ffff', '#6ae0e4', '#1a6a9a'] },
  { icon: 'tiger-head', sky: ['#c8d8f0', '#2c3650'], body: ['#ffffff', '#dce6f4', '#8a98b4'] },
  { icon: 'eagle-emblem', sky: ['#ffb04a', '#6a140c'], body: ['#fff4b0', '#ff8a2a', '#c82a14'] },
  { icon: 'tortoise', sky: ['#5ac8a0', '#0c2a2c'], body: ['#d8ffe8', '#4aa884', '#1a4a48'] },
  { icon: 'unicorn', sky: ['#ffe07a', '#6a3a0c'], body: ['#fffbe0', '#ffcc4a', '#b8701a'] },
  { icon: 'goat', sky: ['#d8b8ff', '#341a5a'], body: ['#ffffff', '#dcc8ff', '#8a64c8'] },
];

/**
 * Each is x, y and radius on the tile of 128. They lie near its borders, where the beast is less
 * likely to hide them.
 */
const STARS = [
  [20, 26, 1.6],
  [104, 20, 2],
  [112, 66, 1.4],
  [14, 80, 1.8],
  [88, 110, 1.5],
  [36, 112, 1.2],
] as const;

/** Looks out of its sky. */
export function beastIcon(id: number, { w, h, svg, whole }: Picture): Picture {
  // Ids count from 1, so id 1 reads the first row. There is no fallback: an id without a row
  // throws here.
  const [near, far] = (BEASTS[id - 1] as Beast).sky;
  const air = glow(
    [
      [0, near],
      [1, far],
    ],
    { y: 0.5, r: 0.7 },
  );
  // The tile's outline serves twice, as the sky's shape and as the border at which the figure is
  // cut.
  const square = `M0 0H${SIZE}V${SIZE}H0Z`;
  const stars = STARS.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity="0.8"/>`);
  // The figure keeps a viewport of its own and is put back at the place it had before it was
  // trimmed. Where whole is absent, it starts at the corner.
  const figure = `<svg x="${whole?.x ?? 0}" y="${whole?.y ?? 0}" width="${w}" height="${h}">${svg}</svg>`;
  return {
    w: SIZE,
    h: SIZE,
    svg: `${definitions(air)}<path d="${square}" fill="${air[1]}"/>${stars.join('')}${inside(square, figure)}`,
  };
}

/** The sign of one, large and without a sky. */
function sign({ icon, sky: [near], body }: Beast): Picture {
  // A margin of 20 is left on each side, since the blurred light spreads beyond the outline and
  // would otherwise be cut.
  const size = 260;
  const skin = gradient(body);
  // Used twice with different fills: blurred in the sky's near colour as a halo, then sharp on top
  // in the skin's gradient.
  const shape = (fill: string): string =>
    `<g transform="translate(20 20) scale(${(size - 40) / ICON})"><g fill="${fill}">${iconShape(icon)}</g></g>`;
  return {
    w: size,
    h: size,
    svg: [
      definitions(skin),
      blurred(shape(near), 12),
      raised(shape(skin[1]), { edge: 2, height: 6, shine: 0.6 }),
    ].join(''),
  };
}

/**
 * The names come from the order of BEASTS, godBeastName_1_png being the dragon. A row put in
 * between renames all after it, and shifts the skies of beastIcon too.
 */
export const beastSigns: Pictures = Object.fromEntries(
  BEASTS.map((each, i) => [`godBeastName_${i + 1}_png`, sign(each)]),
);
