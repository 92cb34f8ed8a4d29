// What stands behind new troops and new buildings when they are shown for the first time.
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import {
  blurred,
  definitions,
  disc,
  glow,
  gradient,
  night,
  plate,
  RAMPS,
  raised,
  ring,
  solid,
} from './paint';

/**
 * Paints the light, the stone and the badges that stand behind something new. The rays are a
 * function that takes a size and is called by the full-screen scenes, while the pictures in the
 * table are painted once, as the module loads. Each piece returns a size with SVG text drawn for
 * that size.
 */
const GOLD = RAMPS.gold[1];

/** Rays from the middle that fade outwards. */
export function rays(size: number): Picture {
  const middle = size / 2;
  const light = glow([
    [0, '#fff0b0', 0.9],
    [0.35, '#ffc04a', 0.5],
    [1, '#ff9a2a', 0],
  ]);
  // Twenty beams stand 18 degrees apart. Even ones reach 0.11 radians to either side and odd ones
  // 0.05, and since the count is even the alternation also closes between the last beam and the
  // first.
  const beams = Array.from({ length: 20 }, (_, i) => {
    const turn = (i * Math.PI) / 10;
    // A point on the circle that touches the picture's edges: for size 700, an angle of 0 gives
    // "700.0 350.0".
    const end = (at: number): string =>
      `${(middle + middle * Math.cos(at)).toFixed(1)} ${(middle + middle * Math.sin(at)).toFixed(1)}`;
    const wide = i % 2 ? 0.05 : 0.11;
    return `M${middle} ${middle}L${end(turn - wide)}L${end(turn + wide)}Z`;
  });
  return {
    w: size,
    h: size,
    svg: `${definitions(light)}${blurred(`<path d="${beams.join('')}" fill="${light[1]}"/>`, 2)}<circle cx="${middle}" cy="${middle}" r="${middle * 0.7}" fill="${light[1]}" opacity="0.6"/>`,
  };
}

/** A round of stone for what stands on it. */
function pedestal(): Picture {
  // The shapes below use fixed numbers, so changing this size alone would not scale them. The side
  // runs from x 14 to 506, exactly the width of the top ellipse, 260 less and plus 246.
  const [w, h] = [520, 170];
  const stone = gradient(['#e8d8b4', '#b89a6a', '#6a4c2c']);
  const top = glow([
    [0, '#fff4c8'],
    [1, '#d8b878'],
  ]);
  return {
    w,
    h,
    svg: [
      definitions(stone, top),
      blurred('<ellipse cx="260" cy="108" rx="250" ry="54" fill="#000" opacity="0.5"/>', 5),
      raised(`<path d="M14 66V92Q14 146 260 146Q506 146 506 92V66Z" fill="${stone[1]}"/>`, {
        edge: 2,
        height: 5,
        shine: 0.4,
      }),
      raised(`<ellipse cx="260" cy="66" rx="246" ry="54" fill="${top[1]}"/>`, { edge: 2, height: 4 }),
      `<ellipse cx="260" cy="66" rx="210" ry="44" fill="none" stroke="${GOLD}" stroke-width="4"/>`,
    ].join(''),
  };
}

function crest(name: string): Picture {
  // solid and ring give a tag left open, which the fill and the closing after them complete. The
  // group moves the disc so that its middle, 56, lands at x 130, half the width.
  const shape = disc(112);
  return {
    w: 260,
    h: 150,
    svg: [
      icon('laurels', 'gold', { x: 55, y: 0, size: 150 }),
      `<g transform="translate(74 18)">${solid(shape, 2)} fill="#2a1610"/>${raised(`${ring(shape, 3, 10)} fill="${GOLD}"/>`, { edge: 1.4, height: 4 })}${solid(shape, 10)} fill="#8a2418"/>`,
      icon(name, 'gold', { x: 22, y: 22, size: 68 }),
      '</g>',
    ].join(''),
  };
}

export const reveals: Pictures = {
  newArmy_titleText_png: crest('crossed-swords'),
  newArmy_attribBg_png: { w: 340, h: 200, svg: night(plate(340, 200, 10)) },
  newArmy_armyTip_png: { w: 56, h: 56, svg: icon('tied-scroll', 'gold', { x: 3, y: 3, size: 50 }) },
  bgView_2_png: pedestal(),
  bgView_3_png: crest('pagoda'),
};
