// What the alliance's windows name by picture: its passes and red packets.
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import { definitions, disc, glow, gradient, type Material, RAMPS, raised, ring, solid } from './paint';

/** A medal on a disc of its colour. */
function medal(sign: string, ground: Material, rim: Material): Picture {
  // Drawn from the outside in: a dark edge, the ground, then the raised rim over the ground's
  // border. The sign takes the rim's material, and 90 units placed at 30 leave it in the middle of
  // 150.
  const shape = disc(150);
  return {
    w: 150,
    h: 150,
    svg: `${solid(shape, 2)} fill="#1d1009"/>${solid(shape, 8)} fill="${RAMPS[ground][2]}"/>${raised(`${ring(shape, 4, 12)} fill="${RAMPS[rim][1]}"/>`, { edge: 1, height: 4 })}${icon(sign, rim, { x: 30, y: 30, size: 90 })}`,
  };
}

/** A strip of silk that shines from its middle. */
function silk([light, middle, dark]: readonly [string, string, string], w = 650, h = 140): Picture {
  const cloth = gradient([middle, dark]);
  // The light fades to the middle colour at no opacity, so it melts into the cloth without a
  // visible edge.
  const lamp = glow([
    [0, light, 0.7],
    [1, middle, 0],
  ]);
  // The light spreads to 0.8 of the half width and is taller than the strip: at 650 by 140 its
  // radii are 260 and 98.
  const middleX = w / 2;
  return {
    w,
    h,
    svg: [
      definitions(cloth, lamp),
      `<rect width="${w}" height="${h}" rx="12" fill="${cloth[1]}"/>`,
      `<ellipse cx="${middleX}" cy="${h / 2}" rx="${middleX * 0.8}" ry="${h * 0.7}" fill="${lamp[1]}"/>`,
      raised(`<path d="M12 ${h - 8}H${w - 12}V${h - 3}H12Z" fill="${RAMPS.gold[1]}"/>`, {
        edge: 0.6,
        height: 2,
      }),
    ].join(''),
  };
}

/**
 * Ordered light, middle, dark, as silk unpacks them. Without "as const" this would be a plain
 * array of strings, which silk's parameter does not accept.
 */
const RED = ['#ff9a6a', '#a82a1c', '#5a100c'] as const;
const BLUE = ['#8ac8ff', '#2a5a9a', '#10264a'] as const;

/** Red paper with a golden rim; an envelope also has a flap. */
export function redPaper(w: number, h: number, hasFlap: boolean): Picture {
  const paper = gradient(['#d8402c', '#a8201a', '#7a1210']);
  const flap = gradient(['#e8573c', '#b32a1f']);
  // Two rectangles in one path: the even-odd rule leaves the inner one empty, so a frame 8 wide
  // remains and the paper shows through.
  const rim = `<path d="M14 14H${w - 14}V${h - 14}H14ZM22 22V${h - 22}H${w - 22}V22Z" fill-rule="evenodd" fill="${RAMPS.gold[1]}"/>`;
  const half = w / 2;
  // The flap's depth is fixed. Its sides end at y 150 and the control point lies at 330, so the
  // tip hangs at 240 whatever the height; paper lower than about 262 would let it pass the rim.
  // The rim is painted after it and stays on top.
  const fold = `<path d="M22 22H${w - 22}V150Q${half} 330 22 150Z" fill="${flap[1]}"/>`;
  return {
    w,
    h,
    svg: [
      definitions(paper, flap),
      `<rect x="6" y="6" width="${w - 12}" height="${h - 12}" rx="22" fill="#3a0a08"/>`,
      `<rect x="10" y="10" width="${w - 20}" height="${h - 20}" rx="20" fill="${paper[1]}"/>`,
      ...(hasFlap ? [raised(fold, { edge: 1.2, height: 4 })] : []),
      raised(rim, { edge: 0.8, height: 3 }),
    ].join(''),
  };
}

export const redPapers = {
  unionRedBagBg_2_png: () => redPaper(560, 800, true),
};

/**
 * The place in this list gives the number in the name: the first row becomes
 * unionRedBagTitle_1_png. A row put in between would shift the names of those after it.
 */
const PACKETS: readonly (readonly [sign: string, rim: Material])[] = [
  ['two-coins', 'bronze'],
  ['gold-stack', 'silver'],
  ['gold-bar', 'gold'],
];

export const unionSigns: Pictures = {
  unionTaskIcon_0_png: medal('padlock', 'stone', 'bronze'),
  unionTaskIcon_1_png: medal('tied-scroll', 'blue', 'silver'),
  unionTaskIcon_2_png: medal('crown', 'vermilion', 'gold'),
  unionTaskTitle_0_png: silk(RED),
  unionTaskTitle_1_png: silk(RED, 560, 110),
  unionTaskTitle_2_png: silk(BLUE, 250, 48),
  unionTaskTitle_3_png: silk(RED, 250, 48),
  ...Object.fromEntries(
    PACKETS.map(([sign, rim], i) => [`unionRedBagTitle_${i + 1}_png`, medal(sign, 'vermilion', rim)]),
  ),
};
