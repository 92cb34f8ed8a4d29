// Small pictures that lie on the maps: levels, emblems of buildings, the building grid, and flags of armies.
import { DIGITS } from './fonts/digits';
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import {
  blurred,
  DARK,
  definitions,
  disc,
  glow,
  gradient,
  lacquer,
  type Material,
  plate,
  RAMPS,
  raised,
} from './paint';

/** By column `Type` of the table of buildings. */
const EMBLEMS: Record<number, [icon: string, color: Material]> = {
  1: ['spears', 'vermilion'],
  2: ['horse-head', 'blue'],
  3: ['bow-arrow', 'jade'],
  4: ['family-house', 'bronze'],
  5: ['health-potion', 'jade'],
  6: ['target-dummy', 'vermilion'],
  7: ['target-dummy', 'blue'],
  8: ['target-dummy', 'jade'],
  9: ['scroll-quill', 'ink'],
  10: ['two-coins', 'orange'],
  11: ['pagoda', 'vermilion'],
  12: ['grain-bundle', 'bronze'],
  13: ['drum', 'purple'],
  14: ['gold-stack', 'jade'],
  15: ['war-pick', 'stone'],
  16: ['locked-chest', 'purple'],
  17: ['crossed-swords', 'vermilion'],
  18: ['dragon-head', 'purple'],
  19: ['sake-bottle', 'vermilion'],
  20: ['stone-tablet', 'ink'],
  21: ['present', 'red'],
  22: ['paper-lantern', 'orange'],
  23: ['flying-flag', 'orange'],
  24: ['cage', 'stone'],
  25: ['anvil', 'ink'],
};

/**
 * Side of an emblem. The icon is inset by 10 on each side, which leaves it 32 of the 52.
 */
const SIGN = 52;
function emblem([name, color]: [string, Material]): Picture {
  const ground = lacquer(disc(SIGN), color, { fillet: false, rim: 3 });
  return { w: SIGN, h: SIGN, svg: ground + icon(name, 'gold', { x: 10, y: 10, size: SIGN - 20 }) };
}

/** Infantry, cavalry and archers, as large signs. */
const KINDS: Picture[] = [1, 2, 3].map((camp) => {
  // Only the markup of the small emblem is kept. The nested svg maps its 52 units onto 96, so
  // everything grows about 1.85 times, rims included, without being drawn anew.
  const { svg } = emblem(EMBLEMS[camp] ?? ['spears', 'ink']);
  const side = 96;
  return {
    w: side,
    h: side,
    svg: `<svg width="${side}" height="${side}" viewBox="0 0 ${SIGN} ${SIGN}">${svg}</svg>`,
  };
});

/** A bronze badge with its number. */
function badge(level: number): Picture {
  const [w, h] = [44, 38];
  // A character without a glyph becomes an empty path of no width, so it leaves no gap and breaks
  // nothing.
  const digits = [...String(level)].map((digit) => DIGITS[digit] ?? { width: 0, path: '' });
  // Two digits are set smaller so that they still fit between the rims.
  const scale = level < 10 ? 0.72 : 0.6;
  const width = digits.reduce((sum, digit) => sum + digit.width, 0) * scale;
  // Half of what the digits leave free. Two digits of width 20 at scale 0.6 take 24 of 44, so the
  // first starts at 10 and the second at 22.
  let x = (w - width) / 2;
  const paths = digits.map((digit) => {
    const path = `<path transform="translate(${x.toFixed(1)} 29.5) scale(${scale})" d="${digit.path}"/>`;
    // Moves the pen on for the next digit, so the digits have to be walked from left to right, and
    // each path must be written before this step.
    x += digit.width * scale;
    return path;
  });
  // Used twice: first with a thick dark stroke as an outline, then in gold on top of it.
  const text = paths.join('');
  return {
    w,
    h,
    svg: `${lacquer(plate(w, h, 8), 'ink', { fillet: false, rim: 3, metal: 'gold' })}<g fill="${DARK}" stroke="${DARK}" stroke-width="4">${text}</g>${raised(`<g fill="${RAMPS.gold[0]}">${text}</g>`, { edge: 0.6, height: 1.6 })}`,
  };
}

/** A tile's diamond, drawn while something is being placed. */
function tile(opacity: number): Picture {
  const [w, h] = [120, 60];
  // The diamond keeps the tile's two to one: it stands 6 in from the sides and 3 from top and
  // bottom, so its half axes are 54 and 27. The margin also keeps the stroke inside the picture.
  const inner = `M${w / 2} 3L${w - 6} ${h / 2}L${w / 2} ${h - 3}L6 ${h / 2}Z`;
  return {
    w,
    h,
    svg: `<path d="${inner}" fill="#fff3cf" fill-opacity="${opacity}" stroke="#ffeebb" stroke-opacity="0.55" stroke-width="1.500"/>`,
  };
}

function flag(color: Material): Picture {
  const [w, h] = [34, 48];
  // The three lighter tones, spread evenly from top to bottom; the deepest is left out of the
  // cloth.
  const cloth = gradient([RAMPS[color][0], RAMPS[color][1], RAMPS[color][2]]);
  return {
    w,
    h,
    svg: `${definitions(cloth)}${raised(`<rect x="4" y="3" width="3.500" height="43" rx="1.700" fill="${RAMPS.bronze[1]}"/><path d="M7 6Q17 1 31 7L25 15L31 24Q18 18 7 24Z" fill="${cloth[1]}" stroke="${DARK}" stroke-width="1.200"/>`, { edge: 0.8, height: 2 })}`,
  };
}

/** Light under what can be joined. */
function light(): Picture {
  const [w, h] = [240, 120];
  // The last stop is fully transparent, and the gradient stretches with the box of the ellipse, so
  // the light fades out at its rim without a visible edge.
  const shine = glow([
    [0, '#fff0b0', 0.95],
    [0.5, '#ffcf62', 0.55],
    [1, '#ffb03a', 0],
  ]);
  return {
    w,
    h,
    svg: `${definitions(shine)}<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="${shine[1]}"/>`,
  };
}

/**
 * The ellipse is smaller than the picture by 7 at each side and 6 above and below, which gives the
 * blur room to fade before the border cuts it. For 70 by 34 the radii are 28 and 11.
 */
const shadow = (w: number, h: number): Picture => ({
  w,
  h,
  svg: blurred(
    `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2 - 7}" ry="${h / 2 - 6}" fill="#2a1c3c" opacity="0.6"/>`,
    3,
  ),
});

/** Points the way from one unit to another. */
function arrow(): Picture {
  const [w, h] = [44, 34];
  // An angle of 0 lets the gold run from left to right, the way the arrow points, instead of from
  // top to bottom.
  const gold = gradient([RAMPS.gold[0], RAMPS.gold[1]], 0);
  return {
    w,
    h,
    svg: `${definitions(gold)}${raised(`<path d="M6 4L22 17L6 30L14 17ZM22 4L40 17L22 30L30 17Z" fill="${gold[1]}" stroke="${DARK}" stroke-width="1.400" stroke-linejoin="round"/>`, { edge: 0.8, height: 2.4 })}`,
  };
}

/** Of the ways of marches: the player's own, scouts, those against him, his alliance's, and others. */
const WAYS = [RAMPS.gold, RAMPS.blue, RAMPS.vermilion, RAMPS.jade, RAMPS.white];
/**
 * Takes a whole ramp and uses its first tone for the body and its third for the outline; the gaps
 * in the pattern skip the rest.
 */
function waySign([light, , dark]: readonly string[]): Picture {
  const [w, h] = [30, 24];
  return {
    w,
    h,
    svg: `<path d="M4 3H13L25 12L13 21H4L14 12Z" fill="${light}" stroke="${dark}" stroke-width="1.600" stroke-linejoin="round" fill-opacity="0.92"/>`,
  };
}

/** Dotted lines on the ground: round alliances' land, and at the end of a map. */
const DOTS = { greenDot: RAMPS.jade, orangeDot: RAMPS.orange };
/**
 * Reads a ramp as the signs of the ways do: first tone inside, third around it.
 */
const dot = ([light, , dark]: readonly string[]): Picture => ({
  w: 12,
  h: 8,
  svg: `<ellipse cx="6" cy="4" rx="5" ry="3" fill="${light}" stroke="${dark}" stroke-width="1"/>`,
});

/** Nobody knows yet what stirs there. */
function mist(): Picture {
  const air = gradient(['#ffffff', '#e8dcf4', '#b9a2d2']);
  // Centre x, centre y and radius of each puff. They overlap, so that together they make one
  // cloud.
  const puffs = [
    [38, 62, 26],
    [66, 40, 30],
    [102, 44, 27],
    [124, 64, 22],
    [80, 66, 30],
  ];
  // The same circles are painted twice. The first pass is dark and has a stroke; the second covers
  // the strokes between the puffs, so only the outer contour of the cloud stays dark. Done circle
  // by circle, each puff would show its own ring.
  const circles = puffs.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('');
  return {
    w: 160,
    h: 104,
    svg: [
      definitions(air),
      `<g fill="#5d4a78" stroke="#5d4a78" stroke-width="5">${circles}</g><g fill="${air[1]}">${circles}</g>`,
      icon('uncertainty', 'purple', { x: 56, y: 28, size: 50 }),
    ].join(''),
  };
}

/**
 * Names carry the level with leading zeros: 7 becomes 007 and 12 becomes 012.
 */
const threeDigits = (level: number): string => String(level).padStart(3, '0');
/**
 * Levels 1 to 12. A badge exists for these alone, so a higher level needs a longer list here.
 */
const LEVELS = Array.from({ length: 12 }, (_, i) => i + 1);

/**
 * Built once, when the module loads. The ways count from 1, as `arrow_1` to `arrow_5`, in the
 * order of their list, but the kinds of troops count from 0: `armyIcon_type0_png` shows the emblem
 * of type 1. Changing the order of either list changes which picture a name gets.
 */
export const mapSigns: Pictures = {
  ...Object.fromEntries(WAYS.map((colors, i) => [`arrow_${i + 1}`, waySign(colors)])),
  ...Object.fromEntries(Object.entries(DOTS).map(([name, colors]) => [name, dot(colors)])),
  ...Object.fromEntries(
    Object.entries(EMBLEMS).flatMap(([type, look]) => {
      // Drawn once for each type and then shared: both names point to the same picture object, so
      // a change to one would show in the other.
      const sign = emblem(look);
      return [`buildType_${type}_png`, `LimitBuildIcon_${type}`].map((name) => [name, sign]);
    }),
  ),
  // The same for cities and for what else the world has.
  ...Object.fromEntries(
    LEVELS.flatMap((level) => {
      // One badge serves both names of a level, as with the emblems above.
      const [sign, digits] = [badge(level), threeDigits(level)];
      return [`CBLevel_${digits}_png`, `Level_${digits}`].map((name) => [name, sign]);
    }),
  ),
  ...Object.fromEntries(KINDS.map((kind, type) => [`armyIcon_type${type}_png`, kind])),
  build_bgGray_png: shadow(70, 34),
  buildLight_png: light(),
  Army_icon_bg_png: shadow(64, 36),
  Army_icon_flag1_png: flag('jade'),
  Army_icon_flag2_png: flag('vermilion'),
  floor_FA_png: tile(0.12),
  floor_FB_png: tile(0.05),
  guide_arrow: arrow(),
  yun_png: mist(),
};
