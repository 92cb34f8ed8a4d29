// What portraits are drawn with: ink lines, gold, gems and hair.
import { inside, RAMPS, raised } from '../paint';

const INK = '#20141a';

type Stroke = (path: string, width: number, color?: string) => string;
export const stroke: Stroke = (path, width, color = INK) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const metal = (path: string): string =>
  raised(`<path d="${path}" fill="${RAMPS.gold[1]}" stroke="${RAMPS.gold[3]}" stroke-width="0.800"/>`, {
    edge: 0.9,
    height: 3,
  });

export const gem = (x: number, y: number, r: number, color: string = RAMPS.red[1]): string =>
  raised(`<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`, { edge: 0.8, height: 2.5 });

/** A mass of hair with strands that catch the light. */
export function hair(path: string, color: string, light: string, strands: string): string {
  return `<path d="${path}" fill="${color}"/>${inside(path, `<g opacity="0.55">${stroke(strands, 1.6, light)}</g>`)}`;
}
