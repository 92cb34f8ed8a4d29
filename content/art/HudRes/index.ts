// Pictures of the main screen: what its buttons open, by names and by the numbers that code gives them.
import { frame } from '../CommonRes/frames';
import { icon, iconPicture } from '../icon';
import type { Picture, Pictures } from '../Picture';
import { disc, lacquer, type Material, night, plate, round } from '../paint';

/**
 * Builds the main screen's pictures once, while the module loads, and exports them as one flat
 * map. A sign is an icon, its material and, if given, the ground of the disc below it. Most tables
 * go through each, which hands a row to medal and puts a prefix before its key; the bottom buttons
 * skip medal and stay bare icons. Numbered tables and plain lists both end up as names such as
 * menu1 or ready0, so renumbering or reordering rows changes what a name shows.
 */
type Sign = [name: string, material: Material, ground?: Material];

/** What the icons at both edges open, by their numbers. */
const MENUS: Record<number, Sign> = {
  1: ['shop', 'gold', 'vermilion'],
  2: ['dragon-head', 'orange', 'vermilion'],
  3: ['present', 'gold', 'vermilion'],
  4: ['party-flags', 'gold'],
  5: ['castle', 'parchment', 'vermilion'],
  6: ['gavel', 'gold'],
  7: ['calendar', 'parchment', 'jade'],
  8: ['shopping-bag', 'gold', 'vermilion'],
  9: ['scroll-quill', 'parchment'],
  10: ['samurai-helmet', 'gold', 'vermilion'],
  11: ['coins-pile', 'gold', 'jade'],
  12: ['ancient-ruins', 'parchment'],
  13: ['hourglass', 'gold', 'jade'],
  14: ['open-treasure-chest', 'gold', 'vermilion'],
  15: ['wolf-head', 'parchment', 'vermilion'],
  16: ['sword-clash', 'gold'],
  17: ['secret-book', 'gold'],
  18: ['envelope', 'gold', 'vermilion'],
  19: ['padlock-open', 'gold'],
  20: ['manacles', 'stone', 'vermilion'],
  21: ['monkey-wrench', 'stone', 'jade'],
  22: ['crown', 'gold', 'vermilion'],
  23: ['book-pile', 'gold'],
  24: ['exit-door', 'parchment', 'vermilion'],
  25: ['hunting-horn', 'gold'],
  26: ['trophy-cup', 'gold'],
  27: ['meeple-army', 'parchment'],
  28: ['bandage-roll', 'parchment', 'jade'],
  29: ['gem-chain', 'purple'],
  30: ['shopping-cart', 'gold'],
  31: ['calendar', 'gold', 'vermilion'],
  32: ['mountain-road', 'gold', 'jade'],
  33: ['cartwheel', 'gold', 'vermilion'],
  34: ['smartphone', 'parchment'],
  35: ['wallet', 'gold'],
};

/** The buttons of the bottom, by name. */
const BUTTONS: Record<string, Sign> = {
  heroes: ['samurai-helmet', 'gold'],
  bag: ['knapsack', 'bronze'],
  alliance: ['vertical-banner', 'red'],
  mail: ['envelope', 'parchment'],
  more: ['hamburger-menu', 'parchment'],
  city: ['pagoda', 'gold'],
  world: ['compass', 'gold'],
};

/** Round ones over the map. */
const ROUND: Record<string, Sign> = {
  build: ['claw-hammer', 'gold', 'jade'],
  search: ['magnifying-glass', 'gold'],
  task: ['scroll-unfurled', 'parchment', 'vermilion'],
  map: ['treasure-map', 'parchment'],
  hospital: ['bandage-roll', 'parchment', 'jade'],
  attack: ['crossed-swords', 'gold', 'vermilion'],
  help: ['hunting-horn', 'gold', 'jade'],
  scout: ['spyglass', 'gold'],
  rally: ['rally-the-troops', 'gold', 'vermilion'],
  buff: ['lotus-flower', 'gold', 'jade'],
  skill0: ['scroll-quill', 'gold'],
  skill1: ['crossed-swords', 'gold', 'vermilion'],
  skill2: ['wheat', 'gold', 'jade'],
  skill3: ['shield', 'gold'],
  activity0: ['party-flags', 'gold', 'vermilion'],
  activity1: ['dragon-head', 'gold', 'vermilion'],
  activity2: ['castle', 'gold', 'vermilion'],
  activity3: ['ancient-ruins', 'gold'],
  activity4: ['crown', 'gold', 'vermilion'],
  activity5: ['swords-power', 'gold'],
};

/** What is ready in the city, by its number. */
const READY: Sign[] = [
  ['scroll-unfurled', 'gold'],
  ['secret-book', 'gold'],
  ['bandage-roll', 'parchment', 'jade'],
  ['wood-pile', 'bronze'],
  ['two-coins', 'gold', 'vermilion'],
  ['mining', 'stone'],
  ['coins-pile', 'gold', 'jade'],
];

/** What stands behind the "more" button, by its number. */
const MORE: Sign[] = [
  ['talk', 'gold'],
  ['three-friends', 'gold', 'jade'],
  ['cog', 'stone'],
  ['trophy-cup', 'gold', 'vermilion'],
  ['calendar', 'parchment'],
  ['scroll-unfurled', 'parchment', 'vermilion'],
  ['present', 'gold', 'jade'],
  ['open-book', 'parchment'],
  ['entry-door', 'gold', 'vermilion'],
  ['linked-rings', 'gold'],
  ['cog', 'gold'],
  ['world', 'parchment', 'jade'],
  ['gears', 'stone'],
];

/** A sign on a lacquered disc. */
export function medal(size: number, [name, material, ground = 'ink']: Sign): Picture {
  // The margin is 17% on each side, which leaves 66% for the sign. At size 72 that is 12.24 and
  // 47.52; nothing is rounded, as vectors take fractions, so the sign stays centred at any size.
  const inset = size * 0.17;
  // The disc has to come first, because SVG paints in order and it would hide the sign otherwise.
  // A sign of only two members gets the ground 'ink' from the default in the parameter.
  const svg =
    lacquer(disc(size), ground) + icon(name, material, { x: inset, y: inset, size: size - 2 * inset });
  return { w: size, h: size, svg };
}

/**
 * Object.entries gives numbers as strings, so key 1 with the prefix 'menu' becomes menu1. An empty
 * prefix keeps the names as they are, and these then share one space with the other plain names of
 * the export.
 */
const each = (signs: Record<string, Sign>, prefix: string, size: number): Pictures =>
  Object.fromEntries(Object.entries(signs).map(([name, sign]) => [`${prefix}${name}`, medal(size, sign)]));

/** Cities on the chart of a war. */
const speck = (size: number, color: string): Picture => ({
  w: size,
  h: size,
  svg: `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 1}" fill="${color}" stroke="#2a140a" stroke-width="1.600"/>`,
});

/** What of it is on the screen. */
const seen: Picture = {
  w: 40,
  h: 40,
  svg: '<rect x="2" y="2" width="36" height="36" rx="3" fill="#fff3c4" fill-opacity="0.18" stroke="#2a140a" stroke-width="4"/><rect x="2" y="2" width="36" height="36" rx="3" fill="none" stroke="#ffe08a" stroke-width="2.200"/>',
};

/**
 * Where two parts give the same key, the later one silently wins, so a new name in ROUND or
 * BUTTONS must differ from the other and from those written out below. READY and MORE are lists:
 * entries() pairs each row with its position, from 0, which makes ready0 to ready6 and more0 to
 * more12. The bottom buttons take only the icon and the material, so a ground given in BUTTONS has
 * no effect; their icons of 68 leave 4 on each side of 76.
 */
export const pictures: Pictures = {
  ...each(MENUS, 'menu', 72),
  ...each(ROUND, '', 84),
  ...each(Object.fromEntries(READY.entries()), 'ready', 52),
  ...each(Object.fromEntries(MORE.entries()), 'more', 96),
  ...Object.fromEntries(
    Object.entries(BUTTONS).map(([name, [sign, material]]) => [
      name,
      { w: 76, h: 76, svg: icon(sign, material, { x: 4, y: 4, size: 68 }) },
    ]),
  ),
  talk: iconPicture('talk', 'parchment', 40),
  pointer: iconPicture('position-marker', 'gold', 100, 180),
  star: iconPicture('round-star', 'gold', 52),
  seen: frame(40, 40, seen.svg, 10, 10),
  chartOwn: speck(20, '#ffd34a'),
  chartOther: speck(10, '#d8442a'),
  chartAlly: speck(10, '#4fae5a'),
  /** The board that carries the main buttons. */
  board: frame(120, 112, lacquer(plate(120, 112, 8), 'ink', { metal: 'bronze', rim: 5 }), 30, 34),
  /** Under figures and notices over the map. */
  plaque: frame(60, 40, night(round(60, 40, 12), { rim: 2, opacity: 0.78 }), 20, 18),
};
