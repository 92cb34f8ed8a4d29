// The moving surface of the sea: crests that rise and sink, as frames that fit themselves on all sides and end where
// they begin. Between them the deep water shows, which is a picture of its own.
import { dice } from '../art/dusk/dice';
import type { Picture, Pictures } from '../art/Picture';
import { definitions, glow, gradient } from '../art/paint';

const SIDE = 384;
const FRAMES = 12;

/** By distance from the eye: far crests are short. */
const CRESTS = 34;
const SHOALS = 9;

interface Crest {
  x: number;
  y: number;
  size: number;
  /** Share of the round at which it stands highest. */
  at: number;
}

const roll = dice(23);
const crests: readonly Crest[] = Array.from({ length: CRESTS }, (_, i) => ({
  // One in each field of a loose grid, so that no two meet.
  x: ((i * 5) % 7) * (SIDE / 7) + roll(0, 40),
  y: Math.floor(i / 2) * (SIDE / (CRESTS / 2)) + roll(0, 16),
  size: roll(13, 30),
  at: roll(0, 1),
}));
const shoals = Array.from({ length: SHOALS }, () => ({
  x: roll(0, SIDE),
  y: roll(0, SIDE),
  w: roll(110, 170),
  h: roll(34, 60),
}));

/** What reaches over an edge comes in again at the opposite one. */
const everywhere = (x: number, y: number, shape: string, look: string): string =>
  [-SIDE, 0, SIDE]
    .flatMap((dx) => [-SIDE, 0, SIDE].map((dy) => [x + dx, y + dy] as const))
    .filter(([cx, cy]) => cx > -180 && cx < SIDE + 180 && cy > -60 && cy < SIDE + 60)
    .map(
      ([cx, cy]) => `<path transform="translate(${cx.toFixed(1)} ${cy.toFixed(1)})" d="${shape}" ${look}/>`,
    )
    .join('');

/** A thin sickle with a curl at its lee. */
const sickle = (r: number): string =>
  `M${-r} 0Q${-r * 0.2} ${-r * 0.52} ${r} ${r * 0.04}Q${-r * 0.1} ${-r * 0.3} ${-r} 0Z`;

function waves(frame: number): Picture {
  const light = glow([
    [0, '#8fd0c4', 0.1],
    [1, '#8fd0c4', 0],
  ]);
  const ellipse = (w: number, h: number): string =>
    `M${-w} 0A${w} ${h} 0 1 1 ${w} 0A${w} ${h} 0 1 1 ${-w} 0Z`;
  const drawn = crests.map(({ x, y, size, at }) => {
    const turn = (frame / FRAMES - at) * 2 * Math.PI;
    const high = Math.max(0, 0.5 + 0.5 * Math.cos(turn)) ** 1.5;
    const drift = 9 * Math.sin(turn);
    return everywhere(
      x + drift,
      y,
      sickle(size * (0.7 + 0.3 * high)),
      `fill="#f4ead2" opacity="${(0.62 * high).toFixed(3)}"`,
    );
  });
  const below = shoals.map(({ x, y, w, h }) => everywhere(x, y, ellipse(w, h), `fill="${light[1]}"`));
  return { w: SIDE, h: SIDE, svg: `${definitions(light)}${below.join('')}${drawn.join('')}` };
}

export const seaWaves = (): Pictures =>
  Object.fromEntries(
    Array.from({ length: FRAMES }, (_, i) => [`shui_${String(i + 1).padStart(3, '0')}`, waves(i)]),
  );

/** Lighter towards the horizon; it fills the screen. */
export function deepSea(): Picture {
  const water = gradient([
    [0, '#4a8296'],
    [0.45, '#33667f'],
    [1, '#234d69'],
  ]);
  return { w: 64, h: 256, svg: `${definitions(water)}<rect width="64" height="256" fill="${water[1]}"/>` };
}
