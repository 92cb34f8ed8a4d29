// Cast ornaments of the frames, drawn as strokes in a square of 40 and lit like metal.
import { DARK, type Material, RAMPS } from './fills';
import { raised } from './light';

export interface Spot {
  x: number;
  y: number;
  size: number;
  flipX?: boolean;
  flipY?: boolean;
}

const placed = ({ x, y, size, flipX, flipY }: Spot, shapes: string): string => {
  const scale = size / 40;
  return `<g transform="translate(${x} ${y}) scale(${flipX ? -scale : scale} ${flipY ? -scale : scale})">${shapes}</g>`;
};

/** A wire of metal on a dark bed. */
export function wire(spots: Spot[], path: string, material: Material): string {
  const draw = (color: string, width: number): string =>
    spots
      .map((spot) =>
        placed(
          spot,
          `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
        ),
      )
      .join('');
  const color = RAMPS[material][1];
  return `${draw(DARK, 6.4)}${raised(draw(color, 4.2), { edge: 0.7, height: 2.6 })}`;
}

/** A cloud rolling in from the corner. */
export const CLOUD =
  'M3 37V13Q3 3 13 3H37M10 30V19Q10 10 18.500 10Q26 10 26 17Q26 23 20 23Q15.500 23 15.500 19';

/** A cast bracket that holds the corner of a frame; 60 wide and high. */
const BRACKET =
  'M5 0H55C62 7 55 16 46 12C46 21 35 26 28 20C27 24 24 27 20 28C26 35 21 46 12 46C16 55 7 62 0 55V5Q0 0 5 0Z';
const SCROLL = 'M8 44V18Q8 8 18 8H44M17 33V23Q17 16 23.500 16Q30 16 30 21.500Q30 26 25.500 26';

export function brackets(spots: Spot[], metal: Material = 'bronze'): string {
  const [, , dark] = RAMPS[metal];
  const draw = (shape: string): string =>
    spots.map((spot) => placed({ ...spot, size: (spot.size * 40) / 60 }, shape)).join('');
  const line = (color: string, width: number): string =>
    draw(
      `<path d="${SCROLL}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
    );
  return [
    draw(`<path d="${BRACKET}" fill="${DARK}" stroke="${DARK}" stroke-width="3"/>`),
    raised(draw(`<path d="${BRACKET}" fill="${dark}"/>`), { edge: 1.3, height: 4 }),
    line('#4a2a10', 5),
    raised(line(RAMPS.gold[1], 3), { edge: 0.6, height: 2 }),
  ].join('');
}

const CORNERS = [
  [false, false],
  [true, false],
  [false, true],
  [true, true],
] as const;

/** The same spot in all four corners. */
export const corners = (w: number, h: number, size: number, inset = 0): Spot[] =>
  CORNERS.map(([flipX, flipY]) => ({
    x: flipX ? w - inset : inset,
    y: flipY ? h - inset : inset,
    size,
    flipX,
    flipY,
  }));
