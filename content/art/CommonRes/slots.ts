// Slots for items, heroes and rulers, in the colour of their quality.
import type { Picture, Pictures } from '../Picture';
import {
  blurred,
  brackets,
  corners,
  DARK,
  definitions,
  glow,
  gradient,
  inside,
  type Material,
  RAMPS,
  raised,
  rim,
  ring,
  round,
  SHADOW,
  solid,
} from '../paint';
import { frame } from './frames';

/** By quality: none, white, green, blue, purple, orange, red. */
const QUALITIES: Material[] = ['stone', 'white', 'green', 'blue', 'purple', 'orange', 'red'];

/** Rays from the middle, behind what is precious. */
function rays(size: number, color: string): string {
  const middle = size / 2;
  // The beams start a little below the middle and are as long as the slot is wide. At 104 that is
  // more than the 78 or so to the farthest corner, so they run past the edge and the caller has to
  // clip them.
  const [y, reach, count] = [size * 0.56, size, 12];
  const point = (turn: number): string =>
    `${(middle + reach * Math.cos(turn)).toFixed(1)} ${(y + reach * Math.sin(turn)).toFixed(1)}`;
  // Twelve beams stand 30 degrees apart. Each is a triangle 0.24 radians wide, about 14 degrees,
  // so the gaps are slightly wider than the beams.
  const beams = Array.from({ length: count }, (_, i) => {
    const turn = (i * 2 * Math.PI) / count;
    return `M${middle} ${y}L${point(turn - 0.12)}L${point(turn + 0.12)}Z`;
  });
  return blurred(`<path d="${beams.join('')}" fill="${color}" opacity="0.3"/>`, 1.6);
}

/** A jewel in each corner. */
function jewels(size: number, material: Material): string {
  const [light, middle, , deep] = RAMPS[material];
  // Measured from the inner side of the shadow, so the jewels move along if its width changes.
  const at = SHADOW + 6;
  // Pairs both distances with each other, which gives the four corners.
  const spots = [at, size - at].flatMap((x) => [at, size - at].map((y) => [x, y] as const));
  // Draws the same diamond at all four spots; `reach` is the distance from its centre to a tip.
  const draw = (reach: number, look: string): string =>
    spots
      .map(
        ([x, y]) =>
          `<path d="M${x} ${y - reach}L${x + reach} ${y}L${x} ${y + reach}L${x - reach} ${y}Z" ${look}/>`,
      )
      .join('');
  // Painted from large to small: the dark diamond of 7 shows as an outline around the coloured one
  // of 5.4, and a small spark lies on top.
  return (
    draw(7, `fill="${DARK}"`) +
    raised(draw(5.4, `fill="${middle}"`), { edge: 1, height: 3 }) +
    draw(1.4, `fill="${light}" stroke="${deep}" stroke-width="0.2"`)
  );
}

/** A bed of velvet in the colour of the quality, lit from below; the better, the more it shines. */
export function slot(material: Material, quality: number, size = 104): Picture {
  // White takes its bed from the silver ramp, while its rim below still uses white.
  const [light, middle, dark, deep] = RAMPS[material === 'white' ? 'silver' : material];
  // Without a quality the first two stops are the same, so the bed has no bright core. The centre
  // at 0.62 puts the light below the middle.
  const ground = glow(
    [
      [0, quality > 0 ? light : middle],
      [0.28, middle],
      [0.7, dark],
      [1, deep],
    ],
    { y: 0.62, r: 0.72 },
  );
  const gloss = gradient([
    [0, '#fff', 0.34],
    [1, '#fff', 0.02],
  ]);
  const shape = round(size, size, 13);
  const start = SHADOW + 5;
  // All of this is clipped to the shape, so rays and gloss may run over its edge. The order
  // counts: bed, rays from purple (4) upwards, gloss over both, and last a blurred dark ring that
  // makes the bed look sunken.
  const held = [
    `${solid(shape, start)} fill="${ground[1]}"/>`,
    quality >= 4 ? rays(size, light) : '',
    `<path d="M0 0H${size}V${size * 0.3}Q${size / 2} ${size * 0.46} 0 ${size * 0.3}Z" fill="${gloss[1]}"/>`,
    blurred(`${ring(shape, start - 4, start + 3)} fill="${deep}"/>`, 2.4),
  ].join('');
  // The effects add up with the quality. Blue (3) has a glowing line instead of a thin one, purple
  // (4) also gets rays and jewels, and orange (5) and red (6) a gold rim besides. The rim follows
  // the clipped bed to cover its edge, and the jewels lie on the rim.
  const svg = [
    definitions(ground, gloss),
    inside(shape(start), held),
    quality >= 3
      ? blurred(
          `${solid(shape, start + 2.4)} fill="none" stroke="${light}" stroke-width="2.200" opacity="0.9"/>`,
          1.1,
        )
      : `${solid(shape, start + 2)} fill="none" stroke="${light}" stroke-opacity="0.4" stroke-width="1"/>`,
    rim(shape, { metal: quality === 0 ? 'bronze' : quality >= 5 ? 'gold' : material, rim: 5 }),
    quality >= 4 ? jewels(size, material) : '',
  ].join('');
  return frame(size, size, svg, 22);
}

/** Lies around what is selected: gold that glows, with a wedge in the middle of each side. */
function selection(size: number): Picture {
  const middle = size / 2;
  const shape = round(size, size, 17);
  // Points inwards from the top side: its base is 18 wide at 6, its tip at 16. The turns around
  // the centre make the other three, which works because the picture is square.
  const wedge = `M${middle - 9} 6H${middle + 9}L${middle} 16Z`;
  const wedges = [0, 90, 180, 270].map(
    (turn) => `<path d="${wedge}" transform="rotate(${turn} ${middle} ${middle})" fill="${RAMPS.gold[1]}"/>`,
  );
  // The blurred ring is wider than the gold one, 1.5 to 10 against 4 to 9, so its glow shows on
  // both sides.
  return frame(
    size,
    size,
    [
      blurred(`${ring(shape, 1.5, 10)} fill="#ffcf5a"/>`, 2.2),
      raised(`${ring(shape, 4, 9)} fill="${RAMPS.gold[1]}"/>${wedges.join('')}`, { edge: 1, height: 3 }),
    ].join(''),
    40,
  );
}

/** Under numbers, so that they can be read on any picture. */
function footing(w: number, h: number): Picture {
  // Starts at opacity 0, so the strip has no visible upper edge on the picture beneath.
  const dark = gradient([
    [0, '#0a0f18', 0],
    [0.6, '#0a0f18', 0.62],
    [1, '#0a0f18', 0.8],
  ]);
  // Only the lower corners are rounded, by 7, and the margins of 10 and 9 keep them from being
  // stretched.
  return frame(
    w,
    h,
    `${definitions(dark)}<path d="M0 0H${w}V${h - 7}Q${w} ${h} ${w - 7} ${h}H7Q0 ${h} 0 ${h - 7}Z" fill="${dark[1]}"/>`,
    10,
    9,
  );
}

/**
 * The brackets come second because they lie on the rim.
 */
const head = (size: number): string =>
  rim(round(size, size, 6), { rim: 6 }) + brackets(corners(size, size, 34, 1.5));

/**
 * The index serves twice, as part of the name and as the quality that `slot` compares with its
 * thresholds. Moving a material in `QUALITIES` therefore changes its effects too.
 */
export const slots: Pictures = {
  ...Object.fromEntries(QUALITIES.map((material, i) => [`quality${i}`, slot(material, i)])),
  head: frame(112, 112, head(112), 40),
  /** Who has no head yet. */
  noHead: {
    w: 96,
    h: 96,
    svg: '<rect width="96" height="96" fill="#22364a"/><path d="M8 96Q10 66 36 62Q24 52 26 34Q28 14 48 14Q68 14 70 34Q72 52 60 62Q86 66 88 96Z" fill="#4a657f"/>',
  },
  selected: selection(116),
  footing: footing(60, 34),
};
