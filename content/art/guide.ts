// What the tutorial darkens the screen with, the holes that it cuts, and the ring around what is meant.
import type { Pictures } from './Picture';
import { DARK, definitions, glow } from './paint';

const hole = glow([
  [0, '#fff', 1],
  [0.82, '#fff', 1],
  [1, '#fff', 0],
]);
const ring = glow([
  [0.66, '#ffd65c', 0],
  [0.8, '#ffd65c', 0.95],
  [0.86, '#fff8d8', 1],
  [0.92, '#ffb52e', 0.8],
  [1, '#ffb52e', 0],
]);

export const guide: Pictures = {
  guide_bg: { w: 10, h: 10, svg: `<rect width="10" height="10" fill="${DARK}"/>` },
  guide_circle: {
    w: 200,
    h: 200,
    svg: `${definitions(hole)}<circle cx="100" cy="100" r="100" fill="${hole[1]}"/>`,
  },
  guide_recBox: { w: 40, h: 40, svg: '<rect width="40" height="40" fill="#fff"/>' },
  guide_light: {
    w: 160,
    h: 160,
    svg: `${definitions(ring)}<circle cx="80" cy="80" r="80" fill="${ring[1]}"/>`,
  },
};
