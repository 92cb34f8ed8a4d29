// What is pressed: buttons by colour, tabs, and the round signs.
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { disc, lacquer, type Material, night, plate, RAMPS, raised, round } from '../paint';
import { frame } from './frames';

/** Red for the main action, yellow to pay, blue beside it, green for yes: the order of `ButtonColor`. */
const COLOURS: Material[] = ['vermilion', 'gold', 'ink', 'jade'];

/**
 * The margins of 24 and 26 leave 48 by 24 to stretch between the corners.
 */
const button = (material: Material): Picture => frame(96, 76, lacquer(plate(96, 76, 9), material), 24, 26);

/**
 * `sign` is finished svg in the button's own coordinates and isn't scaled: strokes for a size of
 * 68 centre on 34, those for 56 on 28. A new size needs new strokes.
 */
const roundButton = (size: number, material: Material, sign: string): Picture => ({
  w: size,
  h: size,
  svg: lacquer(disc(size), material) + sign,
});

/**
 * Fits buttons of 68 only, as 16 + 36 + 16 = 68.
 */
const sign = (name: string): string => icon(name, 'parchment', { x: 16, y: 16, size: 36 });

/** Strokes that stand out in pale gold. */
const strokes = (path: string, width = 6): string =>
  `<path d="${path}" fill="none" stroke="#2a0f08" stroke-width="${width + 4}" stroke-linecap="round" opacity="0.7"/>${raised(
    `<path d="${path}" fill="none" stroke="${RAMPS.parchment[1]}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
    { edge: 0.8, height: 2.5 },
  )}`;

/**
 * Shared by both states of the check box, so that they differ by nothing but the tick.
 */
const box = night(round(48, 48, 9), { rim: 3 });

/**
 * The index in `COLOURS` gives the name, from button0 to button3. Both tabs keep the same size and
 * margins, so switching them moves nothing. The dot of the question mark is a stroke just 0.2
 * long, which its round caps widen to a dot.
 */
export const buttons: Pictures = {
  ...Object.fromEntries(COLOURS.map((material, i) => [`button${i}`, button(material)])),
  tabOn: frame(96, 72, lacquer(plate(96, 72, 9), 'vermilion', { metal: 'gold' }), 24, 26),
  tabOff: frame(96, 72, lacquer(plate(96, 72, 9), 'ink', { metal: 'stone', rim: 3, fillet: false }), 24, 26),
  close: roundButton(68, 'vermilion', strokes('M25 25L43 43M43 25L25 43', 6.5)),
  help: roundButton(
    68,
    'ink',
    strokes('M26.500 27.500C26.500 17 41.500 17 41.500 27C41.500 33 34 33 34 39.500M34 48.200V48.400', 5.5),
  ),
  back: roundButton(68, 'ink', strokes('M38 23L26 34L38 45M27 34H45', 6)),
  add: roundButton(68, 'jade', strokes('M34 22V46M22 34H46', 7)),
  plus: roundButton(56, 'jade', strokes('M28 18V38M18 28H38', 6)),
  minus: roundButton(56, 'ink', strokes('M18 28H38', 6)),
  dice: roundButton(68, 'ink', sign('perspective-dice-six-faces-random')),
  settings: roundButton(68, 'ink', sign('cog')),
  knob: roundButton(48, 'gold', ''),
  checkOff: { w: 48, h: 48, svg: box },
  checkOn: { w: 48, h: 48, svg: box + strokes('M13 25L21 33L36 14', 6) },
};
