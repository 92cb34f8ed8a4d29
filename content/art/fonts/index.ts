// Fonts of pictures for numbers that matter: damage, healing, prizes.
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient, type Material, RAMPS, raised } from '../paint';
import { DIGITS } from './digits';

/** Above the line that the digits stand on, and below it. */
const ASCENT = 38;
const DESCENT = 12;
/** Outline around each glyph; neighbours overlap by it. */
export const EDGE = 4;

export const LINE_HEIGHT = ASCENT + DESCENT;

function glyph(sign: string, material: Material): Picture {
  const { width, path } = DIGITS[sign] as (typeof DIGITS)[string];
  const [light, middle, dark, deep] = RAMPS[material];
  const fill = gradient([light, middle, dark]);
  const draw = (look: string): string =>
    `<path transform="translate(${EDGE} ${ASCENT})" d="${path}" stroke-linejoin="round" ${look}/>`;
  return {
    w: Math.ceil(width) + 2 * EDGE,
    h: LINE_HEIGHT,
    svg: [
      definitions(fill),
      draw(`fill="#1d0c08" stroke="#1d0c08" stroke-width="7.500"`),
      draw(`fill="${deep}" stroke="${deep}" stroke-width="4"`),
      raised(draw(`fill="${fill[1]}" stroke="${fill[1]}" stroke-width="1.400"`), { edge: 0.8, height: 3 }),
    ].join(''),
  };
}

const font = (material: Material): Pictures =>
  Object.fromEntries(Object.keys(DIGITS).map((sign) => [sign, glyph(sign, material)]));

/** By resource name. */
export const fonts: Record<string, Pictures> = {
  normalFont_fnt: font('white'),
  skillFont_fnt: font('gold'),
  critFont_fnt: font('red'),
  healFont_fnt: font('green'),
};
