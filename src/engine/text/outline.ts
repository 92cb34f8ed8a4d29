// Light letters among dark ones stand on light paper, where only an outline makes them readable.
import type { TextLook } from './TextLook';
import type { TextRun } from './TextRun';

export interface Outline {
  width: number;
  color: number;
}

const INK: Outline = { width: 2.2, color: 0x2b1d14 };
/** Shares of light by which parchment stays three times as bright. */
const LIGHT = 0.23;

export function outlineOf(style: TextRun, look: TextLook): Outline {
  const width = style.stroke ?? look.stroke;
  if (width === 0 && look.onPaper && isLight(style.color ?? look.color)) return INK;
  return { width, color: style.strokeColor ?? look.strokeColor };
}

/** As the eye weighs the colours. */
export function isLight(color: number): boolean {
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((shift) => (((color >> shift) & 255) / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > LIGHT;
}
