// What the emperor's court names by picture: seals of offices, signs of decrees and of trouble.
import { icon, iconPicture, iconShape } from './icon';
import type { Picture, Pictures } from './Picture';
import { definitions, disc, gradient, type Material, RAMPS, raised, ring, solid } from './paint';

const SEAL = 96;

/** Wax in a golden rim, pressed with the sign of an office. */
function seal(sign: string, wax: Material, rim: Material = 'gold'): Picture {
  // The wax begins at 5 and the ring covers 3 to 8, so they overlap and no dark gap shows between
  // them. The sign is centred: 20 + 56 / 2 is 48, half of SEAL.
  const shape = disc(SEAL);
  return {
    w: SEAL,
    h: SEAL,
    svg: `${solid(shape, 1)} fill="#1d1009"/>${solid(shape, 5)} fill="${RAMPS[wax][2]}"/>${raised(`${ring(shape, 3, 8)} fill="${RAMPS[rim][1]}"/>`, { edge: 1, height: 3 })}${icon(sign, rim, { x: 20, y: 20, size: 56 })}`,
  };
}

/** A sign on a dark tile of silk. */
function tile(sign: string, material: Material, [light, dark]: readonly [string, string]): Picture {
  const ground = gradient([light, dark]);
  // The numbers inside are fitted to 96 by hand and don't follow SEAL: 3 + 90 + 3 for the silk, 12
  // + 72 + 12 for the sign.
  return {
    w: SEAL,
    h: SEAL,
    svg: `${definitions(ground)}<rect width="96" height="96" rx="14" fill="#1d1009"/><rect x="3" y="3" width="90" height="90" rx="12" fill="${ground[1]}"/>${icon(sign, material, { x: 12, y: 12, size: 72 })}`,
  };
}

/**
 * The tuples are spread into seal() as they are, so their order must match its parameters. Where
 * the third is left out, the rim falls back to gold; the last four name silver and lie on stone
 * instead of wax.
 */
const OFFICES: Readonly<Record<string, [sign: string, wax: Material, rim?: Material]>> = {
  emperor: ['dragon-head', 'vermilion'],
  chancellor: ['tied-scroll', 'vermilion'],
  marshal: ['crossed-swords', 'vermilion'],
  treasurer: ['coins', 'vermilion'],
  censor: ['magnifying-glass', 'vermilion'],
  works: ['pagoda', 'vermilion'],
  granary: ['wheat', 'vermilion'],
  stables: ['cavalry', 'vermilion'],
  physician: ['lotus', 'vermilion'],
  jester: ['jester-hat', 'stone', 'silver'],
  miser: ['coins-pile', 'stone', 'silver'],
  deserter: ['run', 'stone', 'silver'],
  outcast: ['manacles', 'stone', 'silver'],
};

const BLUE = ['#35587c', '#14283e'] as const;
const RED = ['#8a2c22', '#3c0f0e'] as const;
/**
 * Grouped by ground, not by number, which is why 5 stands before 4. The order has no effect, since
 * the key alone makes the name: court_decree_5. The keys have gaps, so don't loop over them as a
 * range.
 */
const DECREES: Readonly<Record<string, [sign: string, ground: readonly [string, string]]>> = {
  1: ['grain-bundle', BLUE],
  2: ['stone-path', BLUE],
  3: ['spears', BLUE],
  5: ['drum', BLUE],
  4: ['swap-bag', RED],
  8: ['laurel-crown', RED],
  9: ['quill-ink', RED],
  10: ['trail', RED],
  11: ['padlock', RED],
};

const NIGHT = ['#4a3a5c', '#1c1428'] as const;
const TROUBLE: Readonly<Record<string, string>> = {
  riot: 'torch',
  bandits: 'robber',
  rumours: 'conversation',
  blockade: 'barricade',
};

/**
 * Draws one picture for each entry of a table and names it by prefix and key, as in
 * court_office_emperor. Nothing is appended, so these names lack the _png that others in this set
 * carry.
 */
const named = <Entry>(prefix: string, all: Readonly<Record<string, Entry>>, draw: (one: Entry) => Picture) =>
  Object.fromEntries(Object.entries(all).map(([name, one]) => [`${prefix}${name}`, draw(one)]));

/** The plate below an emperor's head: a dragon between clouds, on gold or on jade. */
function plate(material: Material): Picture {
  const [light, middle, dark] = RAMPS[material];
  const metal = gradient([light, middle, dark]);
  const [w, h] = [180, 48];
  // A long bar with pointed ends: the straight edges lie between 20 and 160, the points at 4 and
  // 176, at half the height.
  const shape = `<path d="M20 4H${w - 20}L${w - 4} ${h / 2}L${w - 20} ${h - 4}H20L4 ${h / 2}Z" fill="${metal[1]}"/>`;
  // One leaf drawn twice. The negative scale mirrors the second, which then grows leftwards from
  // its origin; so it starts at w - 28 = 152 and matches the first, which starts at 28.
  const cloud = `<g fill="${dark}" opacity="0.55"><g transform="translate(28 10) scale(0.055)">${iconShape('curled-leaf')}</g><g transform="translate(${w - 28} 10) scale(-0.055 0.055)">${iconShape('curled-leaf')}</g></g>`;
  // The crown comes last, over the metal and between the clouds: 90 - 18 puts its 36 pixels
  // exactly in the middle.
  return {
    w,
    h,
    svg: `${definitions(metal)}${raised(shape, { edge: 1.2, height: 3 })}${cloud}${icon('imperial-crown', 'vermilion', { x: w / 2 - 18, y: 6, size: 36 })}`,
  };
}

/**
 * All of these are drawn once, as the module loads, and the spread tables keep apart through their
 * prefixes.
 */
export const court: Pictures = {
  ...named('court_office_', OFFICES, (one) => seal(...one)),
  ...named('court_decree_', DECREES, ([sign, ground]) => tile(sign, 'gold', ground)),
  ...named('court_trouble_', TROUBLE, (sign) => tile(sign, 'orange', NIGHT)),
  emperorName_0_png: plate('gold'),
  emperorName_1_png: plate('gold'),
  mc_timeDes_0_png: iconPicture('crossed-swords', 'red', 96),
  mc_timeDes_1_png: iconPicture('hourglass', 'gold', 96),
};
