// The body of a hero, down to the knees: in armour with a weapon, or in a wide robe with the thing that he is known for.
import { icon } from '../icon';
import { definitions, gradient, type Material, newId, RAMPS, raised } from '../paint';
import { gem, metal, stroke } from './strokes';

/**
 * Builds the shapes of a hero's body as one string of SVG, without a head and without an outer svg
 * element. The outfit decides between two painters, and each joins its pieces from back to front,
 * so a later piece covers an earlier one. Coordinates are those of a 480 by 640 picture with the
 * body centred on x = 240, and skirts and shafts run past 640, where the picture ends. Hands and
 * weapons are drawn around an origin of their own and then put in place by rewriting the numbers
 * in their paths.
 */
export const FIGURE = { w: 480, h: 640 } as const;

/**
 * A new name here needs an entry in both WEAPONS and LIFT, since each is a Record over this type
 * and doesn't compile without it.
 */
export type Weapon = 'spear' | 'glaive' | 'axe' | 'sword' | 'bow';

export interface Outfit {
  /** Cloth, and its borders. */
  robe: readonly [color: string, trim: string];
  /**
   * The light tone fills the hands, the shade draws the lines between the fingers.
   */
  skin: readonly [light: string, shade: string];
  /**
   * Draws both sides of the upper body closer to the middle, and gives a robe without armour a
   * sash in the trim colour.
   */
  woman?: boolean;
  /** Who wears armour carries a weapon. */
  armour?: Material;
  /**
   * Left out, it becomes a spear. Without armour it's ignored, just as holds is ignored with
   * armour.
   */
  weapon?: Weapon;
  /** An icon, and what it's made of. */
  holds?: readonly [icon: string, material: Material];
}

/** Drawn once for each side. */
const both = (shapes: string): string =>
  `${shapes}<g transform="translate(${FIGURE.w} 0) scale(-1 1)">${shapes}</g>`;

const cloth = (path: string, color: string, edge = 4, height = 7): string =>
  raised(`<path d="${path}" fill="${color}"/>`, { edge, height, shine: 0.15 });

/** Light falls only on what lies inside the picture, so paths are moved instead of groups. */
const moved = (path: string, dx: number, dy = 0): string =>
  path.replace(/([MLQHV])([^A-Z]*)/g, (_, command: string, numbers: string) => {
    // H takes x values and V takes y values; the other commands alternate x and y. With dx 62 and
    // dy 0, M-6 20H6V700H-6Z becomes M56 20H68V700H56Z.
    const isX = (i: number): boolean => command === 'H' || (command !== 'V' && i % 2 === 0);
    // Paths must use absolute commands and spaces between numbers. A comma or a lowercase command
    // would end up inside a number and give NaN, and a curve with C isn't matched at all, so it
    // would stay behind.
    const places = numbers
      .trim()
      .split(/ +/)
      .map((place, i) => Number(place) + (isX(i) ? dx : dy));
    return command + places.join(' ');
  });

/**
 * The point given is the middle of the hand, which reaches about 20 to each side of it.
 */
const hand = (x: number, y: number, [light, shade]: Outfit['skin']): string =>
  raised(
    `<path d="${moved('M-20 -16Q0 -25 20 -15Q23 5 15 17Q0 23 -16 16Q-24 0 -20 -16Z', x, y)}" fill="${light}"/>`,
    { edge: 2, height: 3, shine: 0.1 },
  ) + stroke(moved('M-17 -6H9M-18 4H9M-15 12H7', x, y), 1.8, shade);

// ---- weapons, upright in the hand ------------------------------------------------------------------------------------

type Parts = (place: (path: string) => string) => string;

/**
 * The gradient's definition travels with the blade that refers to it, so the string can be put
 * anywhere.
 */
const steel = (path: string): string => {
  const blade = gradient(['#f4f8fa', '#a9b6c0', '#6b7883'], 0);
  return `${definitions(blade)}${raised(`<path d="${path}" fill="${blade[1]}" stroke="#3a444c" stroke-width="1.500"/>`, { edge: 1.5, height: 5 })}`;
};
const shaft: Parts = (at) => cloth(at('M-6 20H6V700H-6Z'), '#7a3a22', 1.5, 4);

/**
 * Each weapon stands around x = 0 with its top near y = 0, and the caller's function moves it to
 * the hand. Within a weapon the order matters: metal fittings come last because they hide the
 * joints.
 */
const WEAPONS: Record<Weapon, Parts> = {
  spear: (at) =>
    shaft(at) +
    cloth(at('M-10 116Q-34 154 -15 188Q-4 160 0 196Q7 160 17 188Q34 154 10 116Z'), '#c8321f', 3, 5) +
    steel(at('M0 4L22 62L8 118H-8L-22 62Z')),
  // The collar from 188 to 212 covers the place where the blade ends on the shaft, at 196.
  glaive: (at) =>
    shaft(at) +
    steel(at('M-9 196Q-70 150 -66 82Q-62 22 12 4Q-6 60 17 112L11 196Z')) +
    metal(at('M-18 188H18L13 212H-13Z')),
  axe: (at) =>
    shaft(at) +
    steel(at('M-6 54Q-50 60 -76 16Q-96 90 -76 160Q-50 112 -6 118ZM6 68L52 56L46 114L6 104Z')) +
    metal(at('M-13 44H13V126H-13Z')),
  // Moved up by 30, the guard ends at 396 and the pommel starts at 454, so a hand at 428 closes
  // between them.
  sword: (at) =>
    steel(at('M-14 410V74L0 34L14 74V410Z')) +
    stroke(at('M0 74V400'), 2, '#5b6872') +
    metal(at('M-44 404Q0 390 44 404L38 426H-38Z')) +
    metal(at('M-9 484H9V510H-9Z')),
  // The grip spans 316 to 374, with its middle at 345. LIFT adds 83, which makes 428, the height
  // of the hand.
  bow: (at) =>
    stroke(at('M40 66V618'), 2.5, '#f2e6cc') +
    cloth(
      at(
        'M42 58Q34 80 16 100Q-26 190 -4 300V390Q-26 500 16 588Q34 610 42 628Q2 610 -18 556Q-48 470 -22 345Q-48 210 -18 130Q2 78 42 58Z',
      ),
      '#a8642e',
      2,
      5,
    ) +
    metal(at('M-28 316H4V374H-28Z')),
};

/** So that the hand is where it's held. */
const LIFT: Record<Weapon, number> = { spear: 0, glaive: 0, axe: 0, sword: -30, bow: 83 };

// ---- clothes -----------------------------------------------------------------------------------------------------------

/** Small plates laced together. */
function plates(outline: string, material: Material, lace: string): string {
  // Each call needs an id of its own, because a figure has several plated pieces and they'd
  // otherwise share one pattern.
  const id = newId();
  const [light, color] = RAMPS[material];
  // The tile is measured in the units of the drawing, so plates keep their size whatever the
  // outline. A plate is 18 wide in a tile of 20, and the dark ground shows through as the gap.
  return `<defs><pattern id="${id}" width="20" height="24" patternUnits="userSpaceOnUse"><rect width="20" height="24" fill="#1a1216"/><path d="M1 0H19V18Q10 25 1 18Z" fill="${color}"/><path d="M1 0H19V5H1Z" fill="${light}" opacity="0.7"/><circle cx="10" cy="10" r="2" fill="${lace}"/></pattern></defs>${raised(`<path d="${outline}" fill="url(#${id})"/>`, { edge: 5, height: 8, shine: 0.3 })}`;
}

/** One hand holds the weapon out at his side, the other rests on his belt. */
function soldier({ robe: [color, trim], skin, woman, armour = 'bronze', weapon = 'spear' }: Outfit): string {
  // Added to x on the left and subtracted on the right, which keeps the middle at 240. The
  // breastplate's top runs from 166 to 314 for a man and from 178 to 302 for a woman.
  const s = woman ? 12 : 0;
  const [, plain, dark] = RAMPS[armour];
  // Made once for the left and mirrored later, after the sleeves, so that it lies over their upper
  // ends.
  const shoulder =
    plates(
      `M${180 + s} 212Q${108 + s} 210 ${84 + s} 306Q${126 + s} 330 ${168 + s} 308Q${188 + s} 262 ${180 + s} 212Z`,
      armour,
      trim,
    ) + metal(`M${84 + s} 304Q${126 + s} 328 ${168 + s} 306L${167 + s} 316Q${126 + s} 339 ${84 + s} 315Z`);
  // Where the hands are, across. The weapon is moved by the same grip as the hand that holds it,
  // so change them together.
  const [grip, fist]: [number, number] = [62 + s, 334 - s];
  // The weapon comes after the cloak and before the body, and the hands come last, so the fingers
  // lie over the shaft.
  return [
    cloth(
      `M${150 + s} 214Q96 400 22 690Q130 716 240 700Q380 724 472 672Q410 420 ${330 - s} 214Z`,
      color,
      8,
      10,
    ),
    stroke('M108 400Q84 540 62 650M388 400Q424 540 446 640M352 430Q376 560 386 660', 4, '#00000030'),
    WEAPONS[weapon]((path) => moved(path, grip, LIFT[weapon])),
    cloth(`M${166 + s} 416L126 700H354L${314 - s} 416Z`, color),
    both(plates(`M${166 + s} 424L118 700H232V424Z`, armour, trim)),
    cloth('M212 424H268L284 700H196Z', trim, 3, 6),
    plates(
      `M${166 + s} 226Q240 200 ${314 - s} 226L${306 - s} 330L${316 - s} 412H${164 + s}L${174 + s} 330Z`,
      armour,
      trim,
    ),
    raised(
      `<circle cx="240" cy="318" r="46" fill="${dark}"/><circle cx="240" cy="318" r="37" fill="${plain}"/><path d="M240 288L250 308L270 318L250 328L240 348L230 328L210 318L230 308Z" fill="${RAMPS.gold[1]}"/>`,
      { edge: 2, height: 5 },
    ),
    cloth(`M${160 + s} 402Q240 420 ${320 - s} 402V436Q240 452 ${160 + s} 436Z`, '#3a2018', 3, 5),
    metal('M210 400H270L278 424L270 448H210L202 424Z'),
    gem(240, 424, 12),
    // Out to the weapon.
    cloth(
      `M${150 + s} 262Q${104 + s} 290 ${84 + s} 344L${46 + s} 404L${92 + s} 432L${130 + s} 380Q${160 + s} 340 ${170 + s} 300Z`,
      color,
    ),
    cloth(`M${76 + s} 348L${124 + s} 382L${90 + s} 438L${42 + s} 408Z`, dark, 2, 5),
    // Back to the belt.
    cloth(
      `M${320 - s} 262Q${384 - s} 288 ${410 - s} 366Q${418 - s} 402 ${392 - s} 418L${336 - s} 448L${320 - s} 410L${358 - s} 380Q${340 - s} 330 ${310 - s} 310Z`,
      color,
    ),
    cloth(`M${376 - s} 374L${396 - s} 418L${346 - s} 450L${324 - s} 408Z`, dark, 2, 5),
    both(shoulder),
    cloth('M168 214Q240 286 312 214Q300 188 272 186Q240 226 208 186Q180 188 168 214Z', trim, 4, 7),
    hand(grip, 428, skin),
    hand(fist - 12, 436, skin),
  ].join('');
}

/** One hand lifts what he's known for, the other is hidden in its sleeve. */
function scholar({ robe: [color, trim], skin, woman, holds = ['tied-scroll', 'parchment'] }: Outfit): string {
  // Works as in soldier, with a slightly larger step.
  const s = woman ? 14 : 0;
  // The thing held is painted last. It starts at x = 10 and is 140 wide, so its middle is at 80,
  // right above the hand, and its lower edge at 178 + 140 = 318 just overlaps the fingers.
  return [
    cloth(`M${170 + s} 224Q108 420 70 700H410Q372 420 ${310 - s} 224Q240 190 ${170 + s} 224Z`, color, 8, 10),
    stroke('M168 470Q148 560 134 640M312 470Q332 560 346 640', 4, '#00000040'),
    cloth('M214 440H266L286 700H194Z', trim, 3, 5),
    cloth(`M${176 + s} 394H${304 - s}V446H${176 + s}Z`, woman ? trim : '#3a2418', 3, 6),
    cloth('M306 212L274 192L192 396H236Z', trim, 3, 6),
    cloth('M174 212L206 192L288 396H244Z', trim, 3, 6),
    cloth(
      `M${308 - s} 222Q${372 - s} 236 ${392 - s} 350Q${416 - s} 470 ${380 - s} 546Q310 562 264 474L226 432Q250 392 ${284 - s} 392Z`,
      color,
      6,
      9,
    ),
    stroke(
      `M${330 - s} 300Q${364 - s} 380 ${358 - s} 524M${304 - s} 340Q${332 - s} 420 ${322 - s} 526`,
      3,
      '#00000038',
    ),
    cloth(`M${380 - s} 546Q310 562 264 474L226 432L242 414L280 464Q320 534 ${385 - s} 524Z`, trim, 2, 4),
    cloth(
      `M${174 + s} 222Q${124 + s} 240 ${104 + s} 300L${66 + s} 346Q${60 + s} 470 ${112 + s} 540Q${176 + s} 520 ${204 + s} 400Q${210 + s} 330 ${198 + s} 290Z`,
      color,
      6,
      9,
    ),
    stroke(
      `M${150 + s} 300Q${118 + s} 380 ${128 + s} 512M${178 + s} 330Q${160 + s} 420 ${150 + s} 500`,
      3,
      '#00000038',
    ),
    cloth(
      `M${66 + s} 346L${92 + s} 326Q${84 + s} 450 ${128 + s} 524L${112 + s} 540Q${60 + s} 470 ${66 + s} 346Z`,
      trim,
      2,
      4,
    ),
    hand(80 + s, 330, skin),
    icon(holds[0], holds[1], { x: 10 + s, y: 178, size: 140 }),
  ].join('');
}

/**
 * An outfit with neither armour nor a thing to hold still works: it gets the robe and a tied
 * scroll.
 */
export const body = (outfit: Outfit): string => (outfit.armour ? soldier(outfit) : scholar(outfit));
