// The field on which battles are fought: a meadow at dusk, trampled where armies meet, with camps at both ends.
import { banner, spear } from '../../movies/armies/weapons';
import { render } from '../../movies/figures/render';
import { ball, limb, type Solid } from '../../movies/figures/solids';
import { dice, times } from '../dusk/dice';
import type { Picture } from '../Picture';
import { definitions, glow, gradient, type Material, newId } from '../paint';

const W = 1000;
const H = 1500;

/**
 * Makes a filter that paints patches of one colour. The first three rows of the matrix ignore the
 * noise and give a fixed red, green and blue; the last turns the noise's red into opacity. With
 * 2.4 and -0.95, noise below about 0.4 stays clear, and from about 0.81 it covers fully. What the
 * filtered shape itself looks like doesn't matter, only its area, so the rects that use it need no
 * fill.
 */
const noise = (id: string, frequency: string, seed: number, matrix: string): string =>
  `<filter id="${id}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="${frequency}" numOctaves="4" seed="${seed}"/><feColorMatrix values="${matrix}"/></filter>`;

/** Grass in patches, lit from the upper left. */
function meadow(): string {
  // The ids are made anew for each drawing, because url(#...) looks a name up in the whole
  // document, where other pictures may stand too.
  const [patches, blades, earth] = [newId(), newId(), newId()];
  const grass = gradient(['#8d9a4c', '#6f8745', '#5c7440'], 62);
  // Stops are written as place, colour and opacity. This light fades to nothing, so the ellipse
  // which carries it shows no edge.
  const dusk = glow([
    [0, '#ffc87a', 0.34],
    [1, '#ffc87a', 0],
  ]);
  const whole = 'width="100%" height="100%"';
  return [
    definitions(grass, dusk),
    `<defs>${noise(patches, '0.006 0.009', 12, '0 0 0 0 0.2  0 0 0 0 0.3  0 0 0 0 0.16  2.4 0 0 0 -0.95')}${noise(blades, '0.22 0.1', 5, '0 0 0 0 0.78  0 0 0 0 0.8  0 0 0 0 0.45  1.9 0 0 0 -0.9')}${noise(earth, '0.03 0.045', 9, '0 0 0 0 0.42  0 0 0 0 0.29  0 0 0 0 0.17  2.6 0 0 0 -1.05')}</defs>`,
    `<rect ${whole} fill="${grass[1]}"/><rect ${whole} filter="url(#${patches})" opacity="0.55"/><rect ${whole} filter="url(#${blades})" opacity="0.4"/>`,
    trampled(earth),
    `<ellipse cx="240" cy="260" rx="760" ry="620" fill="${dusk[1]}"/>`,
  ].join('');
}

/** Bare earth along the line on which both sides meet. */
function trampled(earth: string): string {
  // The mask lets the earth through fully where it is white and partly where it is #999: a broad
  // belt across the middle, and a fainter track towards each end. The blur softens their borders,
  // so that grass passes into earth gradually.
  const [mask, soft] = [newId(), newId()];
  return `<defs><filter id="${soft}"><feGaussianBlur stdDeviation="46"/></filter><mask id="${mask}"><g transform="rotate(20 500 757)" filter="url(#${soft})"><ellipse cx="500" cy="757" rx="520" ry="150" fill="#fff"/><ellipse cx="470" cy="400" rx="110" ry="270" fill="#999"/><ellipse cx="540" cy="1120" rx="110" ry="270" fill="#999"/></g></mask></defs><g mask="url(#${mask})"><rect width="100%" height="100%" fill="#a98552" opacity="0.72"/><rect width="100%" height="100%" filter="url(#${earth})" opacity="0.8"/></g>`;
}

/**
 * Tufts, flowers and things each roll dice with a seed of their own, so a change to one of them
 * doesn't move the others. Within a loop the order of rolls counts: one more roll per tuft shifts
 * all that follow.
 */
function tufts(): string {
  const roll = dice(77);
  const colors = ['#4b6434', '#62803c', '#8da04e', '#b3b35c'];
  return times(620, (i) => {
    const [x, y] = [roll(0, W), roll(0, H)];
    // Four blades start 3 apart and bend at random, 8 to 17 high. They are drawn around 0 and
    // moved into place by the transform below.
    const blades = times(
      4,
      (k) => `M${k * 3} 0q${roll(-3, 1).toFixed(1)} -6 ${roll(-6, 6).toFixed(1)} -${roll(8, 17).toFixed(1)}`,
    );
    return `<path d="${blades}" transform="translate(${x.toFixed(0)} ${y.toFixed(0)})" stroke="${colors[i % 4]}" stroke-width="1.700" fill="none" stroke-linecap="round"/>`;
  });
}

function flowers(): string {
  const roll = dice(31);
  return times(150, (i) => {
    const color = ['#f6e7b2', '#f3b7a2', '#e9d9f2'][i % 3];
    return `<circle cx="${roll(0, W).toFixed(0)}" cy="${roll(0, H).toFixed(0)}" r="${roll(1.4, 2.6).toFixed(1)}" fill="${color}"/>`;
  });
}

/**
 * Sizes are shares of one number, so a stone grows evenly. The smaller ball leans against the
 * larger one and breaks its round outline.
 */
const stone = (size: number): Solid[] => [
  ball([0, size * 0.45, 0], [size, size * 0.7, size * 0.8], 'stone', { turn: [0, 20, 8] }),
  ball([size * 0.85, size * 0.25, size * 0.3], [size * 0.5, size * 0.4, size * 0.5], 'stone'),
];

/**
 * Rows are x, y, z and radius as shares of size. The widest ball reaches 0.8 + 0.72 = 1.52 sizes
 * to the side, which is why the rim gives bushes a shadow of 1.6.
 */
const bush = (size: number, material: Material = 'green'): Solid[] =>
  [
    [0, 0.6, 0, 1],
    [0.8, 0.45, 0.2, 0.72],
    [-0.8, 0.4, 0.1, 0.68],
    [0.3, 1.1, -0.2, 0.66],
    [-0.35, 0.95, 0.5, 0.6],
  ].map(([x = 0, y = 0, z = 0, r = 0]) =>
    ball([x * size, y * size, z * size], [r * size, r * size * 0.9, r * size], material),
  );

/** Stakes bound crosswise: what stops riders. */
const barrier = (): Solid[] => [
  limb([-34, 14, 0], [34, 14, 0], 'bronze', 3.4),
  ...[-26, -9, 8, 25].flatMap((x) => [
    limb([x - 4, 0, 12], [x + 4, 32, -12], 'orange', 2.2, { end: 1 }),
    limb([x + 4, 0, -10], [x - 4, 32, 13], 'orange', 2.2, { end: 1 }),
  ]),
];

/**
 * Built upwards: a wall 26 high, and on it a roof that starts wider, at 50 against 42, and narrows
 * to 3. The gold band has to be a little wider than the roof, or it would vanish inside. The dark
 * ball sits on the wall's surface at z 44 and reads as the entrance.
 */
const tent = (cloth: Material): Solid[] => [
  limb([0, 0, 0], [0, 26, 0], 'parchment', 44, { end: 42 }),
  limb([0, 26, 0], [0, 72, 0], cloth, 50, { end: 3 }),
  limb([0, 25, 0], [0, 29, 0], 'gold', 51, { end: 49 }),
  ball([0, 75, 0], [4, 5, 4], 'gold', { shine: 1 }),
  ball([0, 11, 44], [9, 15, 3], 'ink'),
];

/**
 * One object of the field. Its x and y are the point on which it stands, not the corner of its
 * picture.
 */
interface Thing {
  solids: Solid[];
  x: number;
  y: number;
  turn?: number;
  /** Radius of its shadow. */
  shadow: number;
}

/**
 * The space in which one thing is rendered. Its feet mark the point that stood() lays on the
 * thing's x and y.
 */
const ROOM = { w: 260, h: 240, feet: [130, 170] } as const;

async function stood({ solids, x, y, turn = 0, shadow }: Thing): Promise<string> {
  const { svg, whole } = await render(solids, { ...ROOM, turn, shadow });
  // The rendered picture may be only a part of the room, and whole then tells where that part
  // begins. For a thing at 150, 150 and a part beginning at 40, 30, left is 150 - 130 + 40 = 60
  // and top is 150 - 170 + 30 = 10. Without the shift, things would slide off their feet.
  const [left, top] = [x - ROOM.feet[0] + (whole?.x ?? 0), y - ROOM.feet[1] + (whole?.y ?? 0)];
  return `<g transform="translate(${left.toFixed(0)} ${top.toFixed(0)})">${svg}</g>`;
}

/**
 * Rectangles around the tents and banners that camp() sets up from 150, 150 and from 690, 1400.
 * They are written by hand, so a camp that moves needs its rectangle moved as well.
 */
const isInCamp = (x: number, y: number): boolean =>
  (x > 60 && x < 340 && y > 60 && y < 240) || (x > 580 && x < 920 && y > 1330);

/** What stands around the field; the middle stays free for the armies. */
function things(): Thing[] {
  // Only the rim uses these dice; camps, barriers, spears and single stones have fixed places.
  const roll = dice(123);
  const camp = (x: number, y: number, cloth: Material): Thing[] => [
    { solids: tent(cloth), x, y, turn: 24, shadow: 56 },
    { solids: tent(cloth), x: x + 118, y: y + 34, turn: -20, shadow: 56 },
    { solids: banner([0, 18, 0], cloth, 0.2), x: x - 66, y: y + 30, turn: 60, shadow: 8 },
    { solids: banner([0, 18, 0], cloth, 0.6), x: x + 190, y: y + 66, turn: 60, shadow: 8 },
  ];
  const rim = Array.from({ length: 46 }, (_, i): Thing => {
    // The rest of i by 4 picks the edge: 0 top, 1 bottom, 2 left, 3 right. One coordinate then
    // runs along that edge while the other strays a little around it, partly beyond the picture.
    // So i = 5 lies at the bottom, and as a jade bush, since 5 divides by 5 but not by 3.
    const side = i % 4;
    const along = roll();
    const x = side < 2 ? along * W : side === 2 ? roll(-10, 46) : roll(W - 46, W + 10);
    const y = side === 0 ? roll(20, 90) : side === 1 ? roll(H - 40, H + 20) : along * H;
    const size = roll(13, 30);
    // A stone is drawn at 0.8 of the rolled size, and its shadow is smaller than a bush's to
    // match.
    return i % 3 === 0
      ? { solids: stone(size * 0.8), x, y, turn: roll(0, 180), shadow: size * 1.2 }
      : { solids: bush(size, i % 5 === 0 ? 'jade' : 'green'), x, y, turn: roll(0, 180), shadow: size * 1.6 };
  });
  // Sorted by y at the end, so that what stands nearer is painted later and covers what is behind
  // it. The rim is filtered only after all 46 are rolled; thus a changed camp doesn't shift the
  // bushes and stones that remain.
  return [
    ...camp(150, 150, 'red'),
    ...camp(690, 1400, 'blue'),
    ...[
      [330, 190],
      [950, 330],
    ].map(([x = 0, y = 0]) => ({ solids: barrier(), x, y, turn: 20, shadow: 30 })),
    ...[
      [60, 1190],
      [620, 1330],
    ].map(([x = 0, y = 0]) => ({ solids: barrier(), x, y, turn: 20, shadow: 30 })),
    ...[
      [700, 800],
      [240, 700],
    ].map(([x = 0, y = 0]) => ({ solids: spear([0, 12, 0], [24, 0, 18]), x, y, shadow: 5 })),
    ...[
      [80, 560],
      [930, 960],
      [870, 1190],
    ].map(([x = 0, y = 0]) => ({ solids: stone(15), x, y, shadow: 20 })),
    ...rim.filter(({ x, y }) => !isInCamp(x, y)),
  ].sort((a, b) => a.y - b.y);
}

export async function battleground(): Promise<Picture> {
  // Darkens the field slowly at first, up to 0.05 at three quarters, and then quickly to 0.32.
  const evening = gradient([
    [0, '#2a1b3c', 0],
    [0.75, '#2a1b3c', 0.05],
    [1, '#2a1b3c', 0.32],
  ]);
  // The things render side by side, but Promise.all returns them in the order given, which keeps
  // the sorting by y. If one of them fails, the whole picture does.
  const around = (await Promise.all(things().map(stood))).join('');
  const shade = glow(
    [
      [0, '#1c1830', 0],
      [0.72, '#1c1830', 0],
      [1, '#1c1830', 0.5],
    ],
    { r: 0.72 },
  );
  // Painted from the ground up. The two veils come last, so they dim the tents and bushes together
  // with the grass.
  return {
    w: W,
    h: H,
    svg: `${definitions(evening, shade)}${meadow()}${tufts()}${flowers()}${around}<rect width="100%" height="100%" fill="${shade[1]}"/><rect width="100%" height="100%" fill="${evening[1]}"/>`,
  };
}
