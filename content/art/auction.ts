// Banner and badges of the auctions.
import { icon } from './icon';
import type { Picture, Pictures } from './Picture';
import { definitions, disc, glow, gradient, type Material, RAMPS, raised, ring, solid } from './paint';

/** A curtain of silk before which the lots are called. */
function curtain([light, middle, dark]: readonly [string, string, string], sign: string): Picture {
  // The ellipse and the icon below don't follow these two numbers. They are placed by hand around
  // the middle, 375 and 85, so another size needs new places for them.
  const [w, h] = [750, 170];
  // A paint is a pair: its definition, and at index 1 the reference used as a fill. The
  // definitions have to be put into the same svg, or the fill points at nothing.
  const cloth = gradient([dark, middle, dark]);
  const lamp = glow([
    [0, light, 0.8],
    [1, middle, 0],
  ]);
  // Fifteen strokes 54 apart run from 0 to 756, just past the right edge at 750. A wider curtain
  // needs more of them.
  const folds = Array.from({ length: 15 }, (_, i) => `M${i * 54} 0V${h}`).join('');
  return {
    w,
    h,
    svg: [
      definitions(cloth, lamp),
      `<rect width="${w}" height="${h}" fill="${cloth[1]}"/>`,
      `<path d="${folds}" stroke="${dark}" stroke-width="16" opacity="0.45"/>`,
      `<ellipse cx="375" cy="85" rx="280" ry="110" fill="${lamp[1]}"/>`,
      icon(sign, 'gold', { x: 310, y: 16, size: 130 }),
      raised(`<path d="M0 160H${w}V170H0Z" fill="${RAMPS.gold[1]}"/>`, { edge: 1, height: 3 }),
    ].join(''),
  };
}

function badge(sign: string, ground: Material): Picture {
  // One outline serves all layers, each drawn further inside: dark at 1, the gold ring from 2 to
  // 5, the ground from 5. The sign is centred, as 10 + 24 / 2 is 22, half of 44.
  const shape = disc(44);
  return {
    w: 44,
    h: 44,
    svg: `${solid(shape, 1)} fill="#1d1009"/>${raised(`${ring(shape, 2, 5)} fill="${RAMPS.gold[1]}"/>`, { edge: 0.8, height: 2 })}${solid(shape, 5)} fill="${RAMPS[ground][2]}"/>${icon(sign, 'white', { x: 10, y: 10, size: 24 })}`,
  };
}

export const auction: Pictures = {
  auction_bg_1_png: curtain(['#ff9a6a', '#a82a1c', '#5a100c'], 'gavel'),
  auction_bg_2_png: curtain(['#8ac8ff', '#2a5a9a', '#10264a'], 'gavel'),
  auction_box_png: { w: 150, h: 150, svg: icon('open-treasure-chest', 'gold', { x: 6, y: 6, size: 138 }) },
  auction_type_1_png: badge('plain-arrow', 'red'),
  auction_type_2_png: badge('laurels', 'green'),
  auction_type_3_png: badge('crown', 'orange'),
  auction_type_4_png: badge('gavel', 'stone'),
  auction_type_5_png: badge('padlock', 'stone'),
};
