// Pictures of the war between servers: the fleet that meets at dusk, its notices and its winners.
import { times } from '../dusk/dice';
import { sky } from '../dusk/sky';
import { DIGITS } from '../fonts/digits';
import { icon } from '../icon';
import type { Picture, Pictures } from '../Picture';
import {
  blurred,
  brackets,
  corners,
  DARK,
  definitions,
  disc,
  glow,
  gradient,
  lacquer,
  type Material,
  night,
  paper,
  plate,
  RAMPS,
  raised,
  round,
} from '../paint';

// ---- the sea at dusk ---------------------------------------------------------------------------------------------

const SHIPS = [
  { x: 0.12, y: 0.74, size: 92 },
  { x: 0.3, y: 0.66, size: 54 },
  { x: 0.8, y: 0.7, size: 78 },
  { x: 0.62, y: 0.64, size: 44 },
] as const;

/** Ships before the low sun, on their way to the same islands. */
function fleet(w: number, h: number): string {
  const horizon = h * 0.66;
  // A gradient and a glow come in two parts: `definitions` takes them whole, and a fill names them
  // by the second entry. Both must go into the same picture, or the fills below point to nothing.
  const water = gradient(['#f2a06a', '#a85a60', '#33365e', '#1b2a48']);
  const path = glow([
    [0, '#fff0c0', 0.85],
    [1, '#ffb060', 0],
  ]);
  const islands = `<g fill="#4a2c50"><path d="M${w * 0.4} ${horizon + 2}Q${w * 0.47} ${horizon - 34} ${w * 0.52} ${horizon - 22}Q${w * 0.56} ${horizon - 46} ${w * 0.61} ${horizon + 2}Z"/><path d="M${w * 0.86} ${horizon + 2}Q${w * 0.93} ${horizon - 30} ${w} ${horizon - 20}V${horizon + 2}Z"/></g>`;
  // Scattered without chance, so each build draws the same waves. 37 and 26 share no divisor, so
  // the 26 waves take 26 different depths; 83 and 100 share none either, so no two have the same
  // x. For `i` = 1, `down` is 11/26 and x is 83% of the width.
  const waves = times(26, (i) => {
    const down = ((i * 37) % 26) / 26;
    const [x, y] = [((i * 83) % 100) * (w / 100), horizon + 10 + down * (h - horizon)];
    const long = 14 + 40 * down;
    return `M${x} ${y}q${long / 2} ${-3 - 4 * down} ${long} 0`;
  });
  // What comes later covers what comes before. The islands reach 2 units below the horizon and
  // must follow the water; the ships come last, so that neither glow nor waves run over their
  // hulls.
  return [
    sky(w, h, { x: w * 0.5, y: horizon - 34 }),
    definitions(water, path),
    `<rect y="${horizon}" width="${w}" height="${h - horizon}" fill="${water[1]}"/>`,
    islands,
    `<ellipse cx="${w / 2}" cy="${horizon + 6}" rx="${w * 0.3}" ry="${(h - horizon) * 0.8}" fill="${path[1]}"/>`,
    `<path d="${waves}" stroke="#ffe2b0" stroke-width="2" stroke-linecap="round" fill="none" opacity="0.55"/>`,
    ...SHIPS.map(({ x, y, size }) =>
      icon('shooner-sailboat', 'ink', { x: x * w - size / 2, y: y * h - size * 0.82, size }),
    ),
  ].join('');
}

const framed = (w: number, h: number, svg: string): Picture => {
  // The nested svg moves the scene's origin to (8, 8) and cuts off what reaches beyond its box. It
  // doesn't scale: a scene must be drawn 16 units smaller than the frame both ways.
  const inner = `<svg x="8" y="8" width="${w - 16}" height="${h - 16}">${svg}</svg>`;
  return {
    w,
    h,
    svg: `${lacquer(plate(w, h, 10), 'ink', { rim: 6, metal: 'gold' })}${inner}${brackets(corners(w, h, 54, 1), 'gold')}`,
  };
};

// ---- what a tap explains: the window writes below each line of signs what they mean ----------------------------------

const STEPS: readonly (readonly [sign: string, material: Material][])[] = [
  [
    ['island', 'jade'],
    ['crossed-swords', 'red'],
    ['castle', 'stone'],
  ],
  [
    ['castle', 'stone'],
    ['fire', 'orange'],
    ['two-coins', 'gold'],
  ],
  [
    ['shield', 'blue'],
    ['crossed-swords', 'red'],
    ['laurels', 'gold'],
  ],
  [
    ['coins-pile', 'gold'],
    ['hourglass', 'parchment'],
    ['trophy-cup', 'gold'],
  ],
];

function lesson(): Picture {
  const [w, row] = [620, 168];
  // One row per entry of `STEPS`: four give 60 + 4 * 168 = 732. The columns don't adapt: three
  // signs of 88 begin at 84, 266 and 448, and a fourth would begin at 630, past the width of 620.
  const h = 60 + row * STEPS.length;
  const signs = STEPS.flatMap((step, line) => {
    const y = 34 + line * row;
    const plaque = `<g transform="translate(34 ${y})">${night(round(w - 68, row - 16, 14), { rim: 3 })}</g>`;
    const drawn = step.map(([name, material], place) =>
      icon(name, material, { x: 84 + place * 182, y: y + 12, size: 88 }),
    );
    const arrows = [0, 1].map((place) => {
      const x = 196 + place * 182;
      // The tip lies at y + 56, the middle of the signs, which begin at y + 12 and are 88 high.
      // The arrow is 52 wide and fits into the 94 units between two signs.
      return `<path d="M${x} ${y + 42}h26v-14l26 28l-26 28v-14h-26z" fill="${RAMPS.gold[1]}" stroke="${DARK}" stroke-width="2"/>`;
    });
    return [plaque, ...drawn, ...arrows];
  });
  return { w, h, svg: `${paper(plate(w, h, 12), { rim: 8 })}${signs.join('')}` };
}

// ---- streaks -------------------------------------------------------------------------------------------------------

const STREAKS = [1, 2, 3, 5, 8, 12] as const;

function number(value: number, x: number, foot: number, scale: number): string {
  // A character that `DIGITS` lacks takes no room and draws nothing, instead of failing.
  const digits = [...String(value)].map((digit) => DIGITS[digit] ?? { width: 0, path: '' });
  const width = digits.reduce((sum, digit) => sum + digit.width, 0) * scale;
  // `x` is the middle of the number, so the width of all digits must be known before the first one
  // is placed. Each digit then moves `left` on for the next, which ties the result to the order of
  // the `map` below.
  let left = x - width / 2;
  const text = digits
    .map((digit) => {
      const path = `<path transform="translate(${left.toFixed(1)} ${foot}) scale(${scale})" d="${digit.path}"/>`;
      left += digit.width * scale;
      return path;
    })
    .join('');
  // The digits are drawn twice: dark with a thick stroke as an outline, then gold on top. The
  // stroke is scaled with the digits: at 1.7 it is 8.5 units wide, and half of that lies outside
  // them.
  return `<g fill="${DARK}" stroke="${DARK}" stroke-width="5" stroke-linejoin="round">${text}</g>${raised(`<g fill="${RAMPS.gold[0]}">${text}</g>`, { edge: 1, height: 3 })}`;
}

/** So many victories between laurels. */
function streak(name: string, ground: Material, value = 0): Picture {
  const [w, h] = [280, 190];
  // The icon is centred on the disc: 22 + 80 + 22 = 124. With a count it is of stone, so that the
  // gold digits stand out on it; with 0, the default, it is gold and no number is written.
  const medal = `<g transform="translate(${w / 2 - 62} 34)">${lacquer(disc(124), ground, { rim: 7, metal: 'gold' })}${icon(name, value > 0 ? 'stone' : 'gold', { x: 22, y: 22, size: 80 })}</g>`;
  return {
    w,
    h,
    svg: `${icon('laurels', 'gold', { x: w / 2 - 95, y: 0, size: 190 })}${medal}${value > 0 ? number(value, w / 2, 122, 1.7) : ''}`,
  };
}

/**
 * `first` keeps the groups apart: 100 gives scuffle_101_png to scuffle_112_png, so the next must
 * begin at least 12 further on.
 */
const streaks = (first: number, name: string, ground: Material): Pictures =>
  Object.fromEntries(STREAKS.map((value) => [`scuffle_${first + value}_png`, streak(name, ground, value)]));

/** Light that runs out to both sides. */
function band(w: number, h: number, color: string): Picture {
  // The ends have the band's own colour at no opacity, so it fades without changing its hue. At a
  // width of 750 it is full from 187.5 to 562.5.
  const light = gradient(
    [
      [0, color, 0],
      [0.25, color, 0.92],
      [0.75, color, 0.92],
      [1, color, 0],
    ],
    0,
  );
  const edge = gradient(
    [
      [0, '#ffd873', 0],
      [0.5, '#ffe8a8', 1],
      [1, '#ffd873', 0],
    ],
    0,
  );
  return {
    w,
    h,
    svg: `${definitions(light, edge)}<rect width="${w}" height="${h}" fill="${light[1]}"/><rect width="${w}" height="3" fill="${edge[1]}"/><rect y="${h - 3}" width="${w}" height="3" fill="${edge[1]}"/>`,
  };
}

// ---- the winners -----------------------------------------------------------------------------------------------------

const PLACES: readonly Material[] = ['gold', 'stone', 'copper'];

const seat = (material: Material, place: number): Picture => {
  const [w, h] = [200, 220];
  return {
    w,
    h,
    svg: `${blurred(`<ellipse cx="${w / 2}" cy="${h - 16}" rx="86" ry="14" fill="#000" opacity="0.5"/>`, 5)}${icon('laurels', material, { x: 4, y: 6, size: 192 })}<g transform="translate(64 150)">${lacquer(disc(72), 'vermilion', { rim: 5, metal: 'gold' })}</g>${number(place, w / 2, 200, 1)}`,
  };
};

export const warStreaks: Pictures = {
  ...streaks(100, 'crossed-swords', 'vermilion'),
  ...streaks(200, 'shield', 'blue'),
  scuffle_300_png: streak('breaking-chain', 'ink'),
};

export const war: Pictures = {
  scuffle_full_titleBg_png: { w: 220, h: 220, svg: icon('laurels', 'gold', { x: 10, y: 10, size: 200 }) },
  scuffle_full_atkTitle_png: streak('crossed-swords', 'vermilion', 12),
  scuffle_full_defTitle_png: streak('shield', 'blue', 12),
  scuffleVictory_rankTitle_png: {
    w: 180,
    h: 130,
    svg: icon('laurels-trophy', 'gold', { x: 25, y: 0, size: 130 }),
  },
  ...Object.fromEntries(
    PLACES.map((material, i) => [`scuffleVictory_bgRank${i + 1}_png`, seat(material, i + 1)]),
  ),
  scuffle_exTitle_png: streak('crossed-swords', 'vermilion'),
  scuffle_login_png: { w: 150, h: 150, svg: icon('shooner-sailboat', 'gold', { x: 8, y: 8, size: 134 }) },
};

/** Large ones, each a file of its own. */
export const warScenes: Record<string, () => Picture> = {
  // Each entry is a function, so nothing is drawn until it's called. The sizes go in pairs:
  // `fleet` gets 16 less than `framed` in both directions, here 624 by 364 in 640 by 380.
  loginScuffle_png: () => framed(640, 380, fleet(624, 364)),
  helpScuffle_png: lesson,
  scuffle_NoticeBg_png: () => band(750, 190, '#3a1420'),
  scuffle_full_atkBg_png: () => band(750, 300, '#6a1a14'),
  scuffle_full_defBg_png: () => band(750, 300, '#173a66'),
  newArmy_titleBg_png: () => band(700, 150, '#7a2a1a'),
  scuffleVictory_bgRank_png: () => framed(700, 420, fleet(684, 404)),
  scuffle_title_png: () => framed(694, 330, fleet(678, 314)),
};
