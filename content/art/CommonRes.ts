// The pieces that every window is made of.
import { icon } from './icon';
import { edges, type Picture, type Pictures } from './Picture';
import {
  carved,
  corners,
  disc,
  glow,
  gradient,
  type Material,
  night,
  paper,
  plate,
  RAMPS,
  round,
} from './paint';

/**
 * One margin serves both directions unless `y` is given. Keep twice `x` below `w` and twice `y`
 * below `h`, as the calls here do, or no middle is left to stretch.
 */
const frame = (w: number, h: number, svg: string, x: number, y = x): Picture => ({
  w,
  h,
  svg,
  grid: edges(w, h, x, y),
});

/**
 * At 96 by 72 the margins of 26 and 24 leave a middle of 44 by 24.
 */
function button(w: number, h: number, material: Material): Picture {
  return frame(w, h, carved(plate(w, h, 12), material, { width: 3.5 }), 26, 24);
}

/** A frame for items and heroes, its ground in the colour of the quality. */
function slot(size: number, material: Material): Picture {
  // The opacity falls from 0.55 to 0.12 and then to 0 at the rim of the circle, so that no edge of
  // it shows. The last two stops share a colour, so from 0.7 on just the opacity changes.
  const [shine, paint] = glow([
    [0, RAMPS[material][0], 0.55],
    [0.7, RAMPS[material][1], 0.12],
    [1, RAMPS[material][1], 0],
  ]);
  // The light is drawn after the carved plate, or the plate would cover it. Its definition has to
  // be part of the same svg, as `paint` refers to it.
  const svg = [
    carved(round(size, size, 12), material, { width: 3, sheen: false }),
    `<defs>${shine}</defs><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${paint}"/>`,
  ].join('');
  return frame(size, size, svg, 18);
}

/** What fills a bar. */
function fluid(material: Material): Picture {
  // A ramp is read by position, so this relies on the order of its four colours.
  const [light, middle, dark, deep] = RAMPS[material];
  // The stops don't follow the order of the ramp: the lightest colour comes at a quarter, between
  // dark and middle, which makes the bar look round.
  const [definition, paint] = gradient([
    [0, dark],
    [0.25, light],
    [0.45, middle],
    [1, deep],
  ]);
  const svg = `<defs>${definition}</defs><rect width="40" height="20" rx="9" fill="${paint}"/><rect x="5" y="3.500" width="30" height="4" rx="2" fill="#fff" opacity="0.45"/>`;
  // The margins of 12 and 9 hold the rounded ends, whose radius is 9. What is left to stretch is
  // 16 by 2.
  return frame(40, 20, svg, 12, 9);
}

/**
 * The numbers belong together: a sign of 34 at 17 is centred in 68, since 17 + 34 + 17 = 68. There
 * is no grid, as a round shape has no part that could stretch.
 */
function roundButton(material: Material, name: string): Picture {
  const svg = carved(disc(68), material, { width: 3.5 }) + icon(name, 17, 17, 34, '#fff4d6');
  return { w: 68, h: 68, svg };
}

/** Colours by quality: none, white, green, blue, purple, orange, red. */
const QUALITIES: Material[] = ['stone', 'white', 'green', 'blue', 'purple', 'orange', 'red'];
/**
 * The position is part of the picture's name: vermilion becomes button0 and jade button3. A change
 * of order recolours buttons under unchanged names.
 */
const COLOURS: Material[] = ['vermilion', 'gold', 'ink', 'jade'];

/**
 * Makes one picture for each material and names it by its index, so `quality` with seven materials
 * gives quality0 to quality6. New materials belong at the end, or the names after them shift.
 */
const numbered = (name: string, materials: Material[], make: (material: Material) => Picture): Pictures =>
  Object.fromEntries(materials.map((material, i) => [`${name}${i}`, make(material)]));

/**
 * Built once, while the module loads. The helpers further down can be called here because function
 * declarations are hoisted; `frame`, `numbered` and the two lists are constants and must stay
 * above.
 */
export const CommonRes: Pictures = {
  /** Frame of windows and dialogs. */
  panel: frame(160, 160, paper(plate(160, 160, 16), { width: 6 }) + corners(160, 160, 42, 9), 62),
  /** A quieter sheet on a panel. */
  sheet: frame(64, 64, paper(round(64, 64, 8), { rim: 'parchment', width: 1.5, grain: false }), 16),
  /** Behind lists on a panel. */
  well: frame(
    64,
    64,
    '<rect width="64" height="64" rx="8" fill="#5b3a22" opacity="0.22"/><rect x="1" y="1" width="62" height="62" rx="7" fill="none" stroke="#5b3a22" stroke-opacity="0.5" stroke-width="2"/>',
    14,
  ),
  row: frame(96, 64, paper(plate(96, 64, 8), { width: 2.5, grain: false }), 22),
  rowDark: frame(96, 64, night(plate(96, 64, 8)), 22),
  dark: frame(64, 64, night(round(64, 64, 10)), 18),
  shade: frame(48, 48, '<rect width="48" height="48" rx="10" fill="#0a111b" opacity="0.62"/>', 14),
  /** Plate that carries a window's title. */
  title: frame(220, 72, titlePlate(220, 72), 84, 30),
  ribbon: frame(160, 48, ribbon(160, 48), 56, 20),
  input: frame(64, 56, night(plate(64, 56, 8), { rim: 'stone' }), 20),
  ...numbered('button', COLOURS, (material) => button(96, 72, material)),
  tabOn: frame(96, 64, carved(plate(96, 64, 12), 'vermilion', { rim: 'gold' }), 26),
  tabOff: frame(96, 64, carved(plate(96, 64, 12), 'ink', { rim: 'stone', width: 2.5 }), 26),
  ...numbered('quality', QUALITIES, (material) => slot(96, material)),
  head: frame(110, 110, headFrame(110), 40),
  barBack: frame(48, 28, night(round(48, 28, 13), { width: 2.5 }), 16, 13),
  barGreen: fluid('green'),
  barGold: fluid('gold'),
  barRed: fluid('red'),
  barBlue: fluid('blue'),
  knob: { w: 48, h: 48, svg: carved(disc(48), 'gold', { width: 3 }) },
  close: roundButton('vermilion', 'cross-mark'),
  help: roundButton('ink', 'help'),
  add: roundButton('jade', 'health-normal'),
  minus: {
    w: 56,
    h: 56,
    svg: `${carved(disc(56), 'ink', { width: 3 })}<rect x="16" y="25" width="24" height="6" rx="2" fill="#fff4d6"/>`,
  },
  plus: {
    w: 56,
    h: 56,
    svg: `${carved(disc(56), 'jade', { width: 3 })}<path d="M16 25h9v-9h6v9h9v6h-9v9h-6v-9h-9z" fill="#fff4d6"/>`,
  },
  back: roundButton('ink', 'return-arrow'),
  arrow: { w: 40, h: 40, svg: icon('plain-arrow', 2, 2, 36, '#e2ad55', -90) },
  checkOff: { w: 44, h: 44, svg: night(round(44, 44, 8), { width: 3 }) },
  checkOn: {
    w: 44,
    h: 44,
    svg: night(round(44, 44, 8), { width: 3 }) + icon('check-mark', 6, 5, 32, '#ffd873'),
  },
  redDot: { w: 32, h: 32, svg: redDot() },
  star: { w: 32, h: 32, svg: star('gold') },
  starOff: { w: 32, h: 32, svg: star('stone') },
  lock: { w: 44, h: 44, svg: icon('padlock', 2, 2, 40, '#e2ad55') },
  glow: { w: 160, h: 160, svg: softLight() },
  spinner: { w: 96, h: 96, svg: spinner() },
};

function titlePlate(w: number, h: number): string {
  // A light that fades to nothing, so the ellipse below shows no outline on the lacquer.
  const [definition, paint] = glow([
    [0, '#ffcf7a', 0.5],
    [1, '#ffcf7a', 0],
  ]);
  // The two flowers mirror each other: with a width of 220 the left one spans 14 to 50 and the
  // right one 170 to 206. Both stay within the margins of 84 that the title's frame sets, so
  // stretching the middle doesn't distort them.
  return [
    carved(plate(w, h, 18), 'vermilion', { width: 4, sheen: false }),
    `<defs>${definition}</defs><ellipse cx="${w / 2}" cy="12" rx="${w * 0.4}" ry="20" fill="${paint}"/>`,
    icon('lotus', 14, h / 2 - 18, 36, '#ffd873'),
    icon('lotus', w - 50, h / 2 - 18, 36, '#ffd873'),
  ].join('');
}

/**
 * The outer stops have opacity 0, so the band has no hard ends. The last argument, 0, turns the
 * gradient to run along the width.
 */
function ribbon(w: number, h: number): string {
  const [definition, paint] = gradient(
    [
      [0, '#7d1f16', 0],
      [0.22, '#a82a1c', 0.95],
      [0.5, '#d0462c', 1],
      [0.78, '#a82a1c', 0.95],
      [1, '#7d1f16', 0],
    ],
    0,
  );
  // A gradient of its own for the threads, brightest in the middle and gone at both ends like the
  // band.
  const [lineDefinition, line] = gradient(
    [
      [0, '#e2ad55', 0],
      [0.5, '#ffe9a8', 1],
      [1, '#e2ad55', 0],
    ],
    0,
  );
  // The threads straddle the band's edges: at a height of 48 the band spans 3 to 45, the threads 2
  // to 4 and 44 to 46.
  return `<defs>${definition}${lineDefinition}</defs><rect y="3" width="${w}" height="${h - 6}" fill="${paint}"/><rect y="2" width="${w}" height="2" fill="${line}"/><rect y="${h - 4}" width="${w}" height="2" fill="${line}"/>`;
}

/**
 * Each path holds two squares, and the even-odd rule leaves the inner one open, so the portrait
 * can be seen through it. The dark ring is 0 to 12 from the edge and the bronze one 2 to 10, which
 * leaves a dark line of 2 on either side of the metal.
 */
function headFrame(size: number): string {
  const [definition, paint] = gradient(RAMPS.bronze);
  return `<defs>${definition}</defs><path fill-rule="evenodd" fill="#1c0f08" d="M0 0H${size}V${size}H0zM12 12V${size - 12}H${size - 12}V12z"/><path fill-rule="evenodd" fill="${paint}" d="M2 2H${size - 2}V${size - 2}H2zM10 10V${size - 10}H${size - 10}V10z"/>${corners(size, size, 34, 3)}`;
}

/**
 * Three layers, from back to front: a pale disc of radius 15, a red one of 12.5 that leaves a pale
 * rim of 2.5, and a highlight.
 */
function redDot(): string {
  const [definition, paint] = gradient(['#ff8a70', '#e0281c', '#98100e']);
  return `<defs>${definition}</defs><circle cx="16" cy="16" r="15" fill="#fff4d6"/><circle cx="16" cy="16" r="12.500" fill="${paint}"/><ellipse cx="16" cy="10" rx="7" ry="4" fill="#fff" opacity="0.5"/>`;
}

/**
 * Ten points, 36 degrees apart, lie by turns on a circle of 15 and one of 7, which gives five
 * tips. Subtracting a quarter turn puts the first tip at the top, at 16,1.5. The centre is at 16.5
 * instead of 16 because the lower tips reach less far down than the top one reaches up.
 */
function star(material: Material): string {
  const [definition, paint] = gradient(RAMPS[material]);
  const points = Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 === 0 ? 15 : 7;
    const turn = (i * Math.PI) / 5 - Math.PI / 2;
    return `${16 + reach * Math.cos(turn)},${16.5 + reach * Math.sin(turn)}`;
  });
  return `<defs>${definition}</defs><polygon points="${points.join(' ')}" fill="${paint}" stroke="#3c1d06" stroke-width="1.800" stroke-linejoin="round"/>`;
}

/**
 * The circle touches the sides of its square of 160, so the last stop must stay at opacity 0, or a
 * rim would show.
 */
function softLight(): string {
  const [definition, paint] = glow([
    [0, '#fff2c2', 0.95],
    [0.35, '#ffc65a', 0.5],
    [1, '#ff9d2e', 0],
  ]);
  return `<defs>${definition}</defs><circle cx="80" cy="80" r="80" fill="${paint}"/>`;
}

/**
 * One petal, turned around 48,48 in steps of 45 degrees. The opacity grows clockwise from 1/8 at
 * the top to 1 for the last petal, at 315 degrees, so the brightest stands next to the faintest
 * and the ring seems to have a direction.
 */
function spinner(): string {
  const petals = Array.from(
    { length: 8 },
    (_, i) =>
      `<ellipse cx="48" cy="17" rx="6.500" ry="13" fill="#ffd873" opacity="${(i + 1) / 8}" transform="rotate(${i * 45} 48 48)"/>`,
  );
  return petals.join('');
}
