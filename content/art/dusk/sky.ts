// Evening sky: a low sun, clouds that it lights from below, the first stars, and cranes on their way home.
import { definitions, glow, gradient, newId } from '../paint';
import { dice, times } from './dice';

export interface Sun {
  x: number;
  y: number;
}

/**
 * The last colour stands at 0.58 of the height and holds from there down.
 */
const heavens = (width: number, height: number): string => {
  const air = gradient([
    [0, '#0e1830'],
    [0.13, '#1f2650'],
    [0.24, '#4b2f5e'],
    [0.34, '#97435c'],
    [0.42, '#dd6a49'],
    [0.5, '#f9a659'],
    [0.58, '#ffd896'],
  ]);
  return `${definitions(air)}<rect width="${width}" height="${height}" fill="${air[1]}"/>`;
};

function stars(width: number, height: number): string {
  const roll = dice(11);
  // The product of two rolls draws stars to the top: two halves give a quarter of the band they
  // may fill, which is 0.3 of the height.
  return `<g fill="#fff6e0">${times(
    Math.round(width / 10),
    () =>
      `<circle cx="${roll(0, width).toFixed(0)}" cy="${(roll() * roll() * height * 0.3).toFixed(0)}" r="${roll(0.5, 1.7).toFixed(1)}" opacity="${roll(0.25, 0.95).toFixed(2)}"/>`,
  )}</g>`;
}

interface Clouds {
  top: number;
  height: number;
  seed: number;
  /**
   * Named from the bottom up; the gradient takes them the other way round.
   */
  colors: [lit: string, middle: string, shaded: string];
  /** Higher values leave more of the sky free. */
  gaps: number;
  opacity: number;
}

/** Drifting cloud, drawn by noise and coloured from its shaded top to its lit belly. */
function clouds(width: number, { top, height, seed, colors, gaps, opacity }: Clouds): string {
  const id = newId();
  const [lit, middle, shaded] = colors;
  // Both ends have no opacity, so the straight edges of the rectangle don't show.
  const paint = gradient([
    [0, shaded, 0],
    [0.25, shaded],
    [0.6, middle],
    [0.86, lit],
    [1, lit, 0],
  ]);
  // Alpha is 4.6 times the red noise less gaps. With gaps at 2.35 the sky stays free where the
  // noise is below 0.51, and the cloud is full from 0.73. That shape then cuts the gradient. The
  // lower frequency across stretches the clouds sideways.
  return `${definitions(paint)}<defs><filter id="${id}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="0.0022 0.0125" numOctaves="6" seed="${seed}"/><feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  4.6 0 0 0 ${-gaps}" result="shape"/><feComposite in="SourceGraphic" in2="shape" operator="in"/></filter></defs><rect y="${top}" width="${width}" height="${height}" fill="${paint[1]}" filter="url(#${id})" opacity="${opacity}"/>`;
}

function sunshine({ x, y }: Sun): string {
  // Fades to nothing at the rim, so the circle of 460 shows no edge.
  const halo = glow([
    [0, '#fff4d0', 1],
    [0.1, '#ffe3a0', 0.9],
    [0.3, '#ffb35c', 0.45],
    [1, '#ff7a3c', 0],
  ]);
  const face = gradient(['#fffbe8', '#ffe9b0', '#ffc878']);
  return `${definitions(halo, face)}<circle cx="${x}" cy="${y}" r="460" fill="${halo[1]}"/><circle cx="${x}" cy="${y}" r="72" fill="${face[1]}"/>`;
}

/** Five cranes in a loose line. */
const cranes = (x: number, y: number): string =>
  `<g fill="#2b2038">${times(5, (i) => {
    const place = `translate(${x + i * 42} ${y - i * 16 + (i % 2) * 9}) scale(${0.9 - i * 0.07})`;
    return `<path transform="${place}" d="M-24 -9Q-12 -10 -4 -1L7 -3L22 -6L8 0.500L3 3Q-1 12 -14 17Q-6 8 -7 3L-17 5L-6 0Q-13 -6 -24 -9Z"/>`;
  })}</g>`;

/**
 * The sun lies between two layers of cloud: the first is painted behind it, the second, lower one
 * in front. The cranes come last and keep their place relative to the sun.
 */
export const sky = (width: number, height: number, sun: Sun): string =>
  [
    heavens(width, height),
    stars(width, height),
    clouds(width, {
      top: height * 0.08,
      height: height * 0.24,
      seed: 3,
      colors: ['#c9626a', '#7a4470', '#2e2a56'],
      gaps: 2.35,
      opacity: 0.75,
    }),
    sunshine(sun),
    clouds(width, {
      top: height * 0.22,
      height: height * 0.22,
      seed: 8,
      colors: ['#ffd08a', '#e9805a', '#8e4466'],
      gaps: 2.2,
      opacity: 0.9,
    }),
    cranes(sun.x - 300, sun.y - 190),
  ].join('');
