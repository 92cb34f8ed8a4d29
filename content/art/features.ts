// Signs of the features that open one after the other, by row of table FunOpen, and what talents and skills stand on.
import { slot } from './CommonRes/slots';
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import { DARK, definitions, disc, glow, type Material, RAMPS, raised, ring, solid } from './paint';

const SIZE = 128;

/**
 * The id goes into the keys, so rows may stand in any order, but a repeated id would silently
 * replace the earlier row.
 */
const FEATURES: readonly [id: number, icon: string, ground: Material][] = [
  [1003, 'samurai-helmet', 'red'],
  [1004, 'three-friends', 'blue'],
  [1005, 'flying-flag', 'red'],
  [1006, 'treasure-map', 'green'],
  [1007, 'chat-bubble', 'blue'],
  [1008, 'laurels-trophy', 'orange'],
  [1010, 'party-flags', 'purple'],
  [1012, 'throne-king', 'red'],
  [1013, 'fast-arrow', 'green'],
  [1014, 'crossed-swords', 'purple'],
  [1015, 'team-upgrade', 'green'],
  [1019, 'desert-camp', 'orange'],
  [1020, 'beer-stein', 'orange'],
  [1021, 'open-book', 'blue'],
  [1022, 'backpack', 'green'],
  [1023, 'envelope', 'blue'],
  [1025, 'lotus', 'purple'],
  [1026, 'dragon-head', 'jade'],
  [1036, 'tied-scroll', 'red'],
  [1037, 'scroll-unfurled', 'orange'],
  [1039, 'megaphone', 'blue'],
  [1041, 'shaking-hands', 'green'],
  [1045, 'bow-arrow', 'green'],
  [1050, 'cavalry', 'red'],
  [1064, 'house', 'blue'],
];

/** A round piece of lacquer in a golden rim. */
function medal(ground: Material, ...on: string[]): Picture {
  // The third shade is skipped; the shine runs from light through middle to deep.
  const [light, middle, , deep] = RAMPS[ground];
  // The calls of solid and ring below give an element that is still open, and the text after them
  // adds its attributes and closes it. The gold runs from 4 to 12, where the lacquer takes over.
  const shape = disc(SIZE);
  const shine = glow(
    [
      [0, light],
      [0.5, middle],
      [1, deep],
    ],
    { y: 0.6, r: 0.62 },
  );
  // Dark ground, golden rim, lacquer, then what the caller puts on, in the order given.
  return {
    w: SIZE,
    h: SIZE,
    svg: [
      definitions(shine),
      `${solid(shape, 2)} fill="${DARK}"/>`,
      raised(`${ring(shape, 4, 12)} fill="${RAMPS.gold[1]}"/>`, { edge: 1.4, height: 4 }),
      `${solid(shape, 12)} fill="${shine[1]}" stroke="${DARK}" stroke-width="2"/>`,
      ...on,
    ].join(''),
  };
}

/**
 * A margin of 26 on both sides leaves 76 for the icon.
 */
const sign = (name: string, ground: Material): Picture =>
  medal(ground, icon(name, 'gold', { x: 26, y: 26, size: SIZE - 52 }));

/** An open lock between laurels, over the list of what has opened. */
function opened(): Picture {
  const laurel = icon('laurels', 'gold', { x: 2, y: 2, size: 176 });
  // The markup of the medal is used and its own size of 128 set aside. Moving it by 26 centres it
  // across, as 26 + 128 + 26 = 180, while 20 from the top lifts it above the middle.
  const lock = sign('padlock-open', 'red');
  return {
    w: 180,
    h: 180,
    svg: `${laurel}<g transform="translate(26 20)">${lock.svg}</g>`,
  };
}

/** Of the branches of talents, and of the beasts' skills. */
const BRANCHES: readonly Material[] = ['red', 'green', 'blue', 'purple'];

export const features: Pictures = {
  ...Object.fromEntries(
    BRANCHES.flatMap((ground, i) => [
      [`playerCollege_bg${i + 1}_png`, slot(ground, 2)],
      [`playerSkill_bg${i + 1}_png`, medal(ground)],
    ]),
  ),
  funOpen_bg_png: opened(),
  ...Object.fromEntries(
    FEATURES.flatMap(([id, name, ground]): [string, Picture][] => {
      // Both keys share one object, so changing it for one would change the other.
      const picture = sign(name, ground);
      return [
        [`hudFunIcon_${id}`, picture],
        [`hudFunImage_${id}_png`, picture],
      ];
    }),
  ),
};
