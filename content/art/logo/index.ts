// The game's logo: its name in cast gold before the setting sun, in the letters of each language.
import type { Picture } from '../Picture';
import { blurred, DARK, definitions, disc, glow, gradient, lacquer, raised } from '../paint';
import { ARABIC, AT_DUSK, HAN, KINGDOM, type Lettering, SUBTITLE } from './letters';

/**
 * Width and height of the whole picture. The lines of letters are centred on this width, and the
 * halo of the sun is stretched to both.
 */
const WIDTH = 520;
const HEIGHT = 260;

interface Line {
  letters: Lettering;
  /** Where the letters stand. */
  y: number;
  scale?: number;
}

/**
 * Centres a line by its scaled width: letters 400 wide at scale 0.84 take 336, so they start at
 * (520 - 336) / 2 = 92. The scale applies to the stroke in `look` too, so a stroke of 15 comes out
 * as 12.6 there.
 */
const placed = ({ letters, y, scale = 1 }: Line, look: string): string =>
  `<path transform="translate(${(WIDTH - letters.width * scale) / 2} ${y}) scale(${scale})" d="${letters.path}" ${look}/>`;

/** Thick letters of metal on a dark bed. */
function cast(line: Line): string {
  const metal = gradient(['#fff2b8', '#f9c64a', '#c9781b', '#f0b040']);
  const bed = (color: string, width: number): string =>
    placed(line, `fill="${color}" stroke="${color}" stroke-width="${width}" stroke-linejoin="round"`);
  // Painted from back to front. Each bed is narrower than the one before, so strokes of 15, 9 and
  // 5 leave rims of 3 and 2 units before scaling; in another order the widest would hide the rest.
  return [
    definitions(metal),
    blurred(`<g transform="translate(0 5)">${bed('#000', 12)}</g>`, 4),
    bed('#3a0d0a', 15),
    bed('#8f2216', 9),
    bed(DARK, 5),
    raised(placed(line, `fill="${metal[1]}" stroke="${metal[1]}" stroke-width="1.500"`), {
      edge: 1.1,
      height: 4.5,
    }),
  ].join('');
}

/**
 * `x` and `y` are the centre of the disc, which is drawn from its own corner and so moved back by
 * half its size. The halo ignores them and fills the picture.
 */
function sun(x: number, y: number, size: number): string {
  const halo = glow([
    [0, '#ffce7a', 0.85],
    [0.55, '#ff9d4a', 0.4],
    [1, '#ff7a3c', 0],
  ]);
  return `${definitions(halo)}<ellipse cx="${WIDTH / 2}" cy="${HEIGHT / 2}" rx="${WIDTH / 2}" ry="${HEIGHT / 2}" fill="${halo[1]}"/><g transform="translate(${x - size / 2} ${y - size / 2})">${lacquer(disc(size), 'vermilion', { rim: 5, metal: 'gold' })}</g>`;
}

const logo = (lines: Line[], subtitle?: Line): Picture => ({
  w: WIDTH,
  h: HEIGHT,
  svg: [
    sun(WIDTH / 2, 104, 190),
    lines.map(cast).join(''),
    subtitle
      ? placed(subtitle, `fill="${DARK}" stroke="${DARK}" stroke-width="9" stroke-linejoin="round"`) +
        placed(subtitle, 'fill="#ffeec4"')
      : '',
  ].join(''),
});

export const logos = {
  chinese: () => logo([{ letters: HAN, y: 152, scale: 1.16 }], { letters: SUBTITLE, y: 228 }),
  english: () =>
    logo([
      { letters: KINGDOM, y: 118, scale: 0.84 },
      { letters: AT_DUSK, y: 206, scale: 0.84 },
    ]),
  arabic: () => logo([{ letters: ARABIC, y: 136, scale: 0.76 }], { letters: SUBTITLE, y: 228 }),
};
