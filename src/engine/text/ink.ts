// Light colours can't be read on light paper. There they are written in ink of the same hue.
import type { TextLook } from './TextLook';
import type { TextRun } from './TextRun';

/** Shares of light. Texts that are lighter than the first are made for dark grounds. */
const LIGHT = 0.23;
/** Up to here parchment is 4.5 times as bright, as small letters need it; ink keeps well below. */
const LEGIBLE = 0.11;
const INK = 0.09;
/** From shares of light to values of colours and back. */
const GAMMA = 2.2;

/** Letters with an outline are made for any ground. */
export function colorOf(style: TextRun, look: TextLook): number {
  const color = style.color ?? look.color;
  const isPlain = look.onPaper && (style.stroke ?? look.stroke) === 0;
  return isPlain && lightOf(color) > LEGIBLE ? darkened(color) : color;
}

export const isLight = (color: number): boolean => lightOf(color) > LIGHT;

const partsOf = (color: number): number[] => [16, 8, 0].map((shift) => (color >> shift) & 255);

/** As the eye weighs the colours. */
function lightOf(color: number): number {
  const [red = 0, green = 0, blue = 0] = partsOf(color).map((part) => (part / 255) ** GAMMA);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function darkened(color: number): number {
  const share = (INK / lightOf(color)) ** (1 / GAMMA);
  return partsOf(color).reduce((sum, part) => sum * 256 + Math.round(part * share), 0);
}
