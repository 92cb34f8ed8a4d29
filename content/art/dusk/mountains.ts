// Ridges that fade into the evening mist, the farthest nearly gone.
import { definitions, gradient, inside, newId } from '../paint';
import { dice, times } from './dice';

/** Rough from afar and rough from near: noise of ever finer grain between -1 and 1. */
function roughness(seed: number): (x: number) => number {
  const roll = dice(seed);
  const values = Array.from({ length: 512 }, () => roll(-1, 1));
  const smooth = (x: number): number => {
    const [cell, t] = [Math.floor(x), x - Math.floor(x)];
    // The mask wraps the cell into 0 to 511, below zero too (-1 gives 511), which works because
    // 512 is a power of two.
    const [from = 0, to = 0] = [values[cell & 511], values[(cell + 1) & 511]];
    return from + (to - from) * t * t * (3 - 2 * t);
  };
  // The weights add up to 1, so the sum stays between -1 and 1.
  return (x) => smooth(x / 64) * 0.5 + smooth(x / 27) * 0.27 + smooth(x / 11) * 0.15 + smooth(x / 4) * 0.08;
}

/** Steep peaks of limestone, as points of the crest from left to right. */
function crest(width: number, top: number, height: number, seed: number): string[] {
  const roll = dice(seed);
  const rough = roughness(seed);
  const peaks = Array.from({ length: Math.ceil(width / 52) }, () => ({
    x: roll(-60, width + 60),
    reach: roll(40, 120),
    rise: roll(0.28, 0.95) ** 1.2,
  }));
  // A point at steps of 3, plus one so the crest reaches the right edge: width 1000 gives 335
  // points, the last at 1002.
  return Array.from({ length: Math.ceil(width / 3) + 1 }, (_, i) => {
    const x = i * 3;
    const warped = x + rough(x + 700) * 46;
    const hill = 0.2 + rough(x / 3) * 0.22;
    // The highest peak wins instead of a sum, so crowded peaks don't pile up. One reach away, a
    // peak keeps 0.15 of its rise. The absolute value comes before the power, as a negative number
    // to the 2.3 is NaN.
    const peak = Math.max(
      ...peaks.map((p) => p.rise * Math.exp(-(Math.abs((warped - p.x) / p.reach) ** 2.3) * 1.9)),
    );
    // Between peaks this falls back to the hill alone; the fine noise grows with the peak, so
    // summits are more ragged than valleys.
    const rise = hill * 0.5 + Math.max(hill * 0.5, peak) + rough(x * 1.7) * 0.1 * (0.4 + peak);
    return `${x} ${(top + height * (1 - rise)).toFixed(1)}`;
  });
}

interface Ridge {
  top: number;
  height: number;
  seed: number;
  color: string;
  mist: string;
  lit: string;
}

function ridge(width: number, { top, height, seed, color, mist, lit }: Ridge): string {
  const line = crest(width, top, height, seed).join('L');
  // The veil ends here too: it starts at 0.45 of the height and is 0.9 high.
  const foot = top + height * 1.35;
  const outline = `M0 ${foot}L${line}L${width} ${foot}Z`;
  const fade = gradient([
    [0, color],
    [0.42, color],
    [0.86, mist],
    [1, mist, 0],
  ]);
  const wash = newId();
  // The last row makes alpha 2.4 times the red noise less 1.15: nothing below about 0.48, full
  // from about 0.9. A lower frequency down than across draws the stains out vertically.
  const strokes = `<defs><filter id="${wash}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="0.03 0.007" numOctaves="4" seed="${seed}"/><feColorMatrix values="0 0 0 0 0.1  0 0 0 0 0.05  0 0 0 0 0.14  2.4 0 0 0 -1.15"/></filter></defs><rect y="${top}" width="${width}" height="${height}" filter="url(#${wash})" opacity="0.4"/>`;
  const veil = gradient([
    [0, mist, 0],
    [0.75, mist, 0.9],
    [1, mist, 0],
  ]);
  return [
    definitions(fade, veil),
    `<path d="${outline}" fill="${fade[1]}"/>`,
    inside(outline, strokes),
    `<path d="M${line}" fill="none" stroke="${lit}" stroke-width="1.800" opacity="0.55"/>`,
    `<rect y="${top + height * 0.45}" width="${width}" height="${height * 0.9}" fill="${veil[1]}"/>`,
  ].join('');
}

/** `base` is where the nearest ridge meets the city. */
export const mountains = (width: number, base: number): string => {
  // From farthest to nearest, because later ridges cover earlier ones; top is counted from base.
  const ridges: Ridge[] = [
    { top: -480, height: 300, seed: 77, color: '#d8806a', mist: '#fbbf86', lit: '#ffdca8' },
    { top: -400, height: 300, seed: 23, color: '#a85867', mist: '#eea27a', lit: '#ffc592' },
    { top: -300, height: 290, seed: 5, color: '#6f3f60', mist: '#c97a72', lit: '#f0a080' },
  ];
  return times(ridges.length, (i) => {
    const one = ridges[i] as Ridge;
    return ridge(width, { ...one, top: base + one.top });
  });
};
