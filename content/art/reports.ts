// Banners over reports and letters: an emblem before the evening over the kingdom.
import { dusk } from './dusk';
import { icon } from './icon';
import type { Picture } from './Picture';
import { definitions, gradient, type Material } from './paint';

/**
 * Paints banners of one size by laying three things over each other: a cut from the dusk
 * landscape, a dark veil, and an emblem in the middle. Each entry of the table picks the corner of
 * its cut, the emblem, its material and how dark the veil is. Painting waits until an entry is
 * called.
 */
const [W, H] = [694, 220];
const SIGN = 136;
/** The title covers the foot of the picture. */
const ABOVE = 14;

const emblem = (x: number, y: number, name: string, material: Material, night = 0.25): Picture => {
  // The veil gains 0.35 from its first stop to its last, so night 0.5 ends at 0.85; above 0.65 the
  // opacity would pass 1.
  const shade = gradient([
    [0, '#0e1722', night],
    [1, '#0e1722', night + 0.35],
  ]);
  // The viewBox keeps the banner's proportions, 720 by about 228, so the cut fills it without
  // empty strips.
  const sky = `<svg width="${W}" height="${H}" viewBox="${x} ${y} 720 ${(720 * H) / W}">${dusk(1400, 1624).svg}</svg>`;
  const sign = icon(name, material, { x: (W - SIGN) / 2, y: ABOVE, size: SIGN });
  return {
    w: W,
    h: H,
    svg: `${sky}${definitions(shade)}<rect width="${W}" height="${H}" fill="${shade[1]}"/>${sign}`,
  };
};

/** By resource name. */
export const reportBanners: Record<string, () => Picture> = {
  mailFlag_win_png: () => emblem(330, 760, 'laurel-crown', 'gold', 0.1),
  mailFlag_lost_png: () => emblem(80, 700, 'broken-shield', 'stone', 0.5),
  mailBanner_1_png: () => emblem(200, 720, 'spyglass', 'bronze'),
  mailBanner_2_png: () => emblem(420, 820, 'wheat', 'gold'),
  mailBanner_3_png: () => emblem(560, 700, 'swords-emblem', 'gold'),
  mailBanner_4_png: () => emblem(330, 760, 'manacles', 'gold', 0.1),
  mailBanner_5_png: () => emblem(60, 700, 'manacles', 'vermilion', 0.45),
  mailBanner_6_png: () => emblem(480, 800, 'breaking-chain', 'gold', 0.1),
  mailBanner_7_png: () => emblem(140, 680, 'breaking-chain', 'stone', 0.4),
  dragon_big_png: () => emblem(600, 690, 'dragon-head', 'vermilion', 0.2),
  dragon_small_png: () => emblem(260, 690, 'dragon-head', 'jade', 0.2),
};
