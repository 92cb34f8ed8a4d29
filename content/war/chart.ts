// The chart of the sea, as the main screen shows it in a war: islands and reefs on old paper, washed in blue.
import { icon } from '../art/icon';
import type { Picture } from '../art/Picture';
import { blotches, blurred, definitions, gradient } from '../art/paint';
import { isles, reefAt, SEA } from './isles';

const [W, H] = [300, 150];
/**
 * One tile is 5 wide and 1.25 high on the chart, so tile 20, 40 lands at 100, 50.
 */
const across = W / SEA.width;
const down = H / SEA.height;

const blot = (x: number, y: number, size: number): string =>
  `<ellipse cx="${(x * across).toFixed(1)}" cy="${(y * down).toFixed(1)}" rx="${size}" ry="${size * 0.7}"/>`;

export function seaChart(): Picture {
  const water = gradient(['#b9c9b0', '#93b3ae']);
  const land = isles.map(({ x, y }) => blot(x, y, 5.6)).join('');
  // The same places as the islands but larger, 8.5 against 5.6, so that a pale rim shows around
  // each once it's blurred and laid beneath.
  const shore = isles.map(({ x, y }) => blot(x, y, 8.5)).join('');
  // Walks all 7200 tiles row by row: index 125 is column 5 of row 2. Asking `reefAt`, as the tile
  // map does, keeps the chart in step with the reefs on the map.
  const reefs = Array.from({ length: SEA.width * SEA.height }, (_, i) => {
    const [x, y] = [i % SEA.width, Math.floor(i / SEA.width)];
    return reefAt(x, y) > 0 ? blot(x, y, 0.9) : '';
  }).join('');
  // Three upright and three level lines at the quarters, the first at 75 across and 37.5 down.
  const lines = [0.25, 0.5, 0.75].map((at) => `M${W * at} 0V${H}M0 ${H * at}H${W}`).join('');
  return {
    w: W,
    h: H,
    svg: `${definitions(water)}<rect width="${W}" height="${H}" fill="${water[1]}"/>${blotches(9)}
      <path d="${lines}" stroke="#5b4a32" stroke-width="0.6" opacity="0.35" fill="none"/>
      ${blurred(`<g fill="#e9dcb4" opacity="0.8">${shore}</g>`, 1.5)}
      <g fill="#c6a868" stroke="#6a4a26" stroke-width="0.8">${land}</g>
      <g fill="#6b5a48" opacity="0.6">${reefs}</g>
      <g opacity="0.55">${icon('compass', 'bronze', { x: W - 34, y: H - 34, size: 28 })}</g>
      <rect x="1.5" y="1.5" width="${W - 3}" height="${H - 3}" fill="none" stroke="#4a2c16" stroke-width="3"/>`,
  };
}
