// Colours of the old kingdom's materials, and the gradients that fill pictures with them.

/** Lit to shaded. */
export const RAMPS = {
  bronze: ['#f3cf8c', '#cf9347', '#9a632c', '#5c3514'],
  copper: ['#f2b08a', '#b55c34', '#7a3519', '#421708'],
  gold: ['#fff0a8', '#f7c144', '#cf861b', '#7a420a'],
  parchment: ['#fbefd3', '#f2deb4', '#e3c58e', '#c49a5f'],
  vermilion: ['#f58a5c', '#d2482b', '#a32a1b', '#5f1210'],
  jade: ['#a5e3a4', '#46a267', '#23704a', '#0e3a28'],
  ink: ['#6f8fae', '#36506e', '#20334b', '#0e1826'],
  stone: ['#cdc4b2', '#978c77', '#675d4b', '#383023'],
  silver: ['#e6edf2', '#93a1ad', '#5a6773', '#2c353f'],
  white: ['#ffffff', '#e9e6dc', '#bdb6a6', '#7f7766'],
  green: ['#b9f59c', '#57bf4a', '#25812f', '#0c4319'],
  blue: ['#a9e2ff', '#3c97dc', '#1c5ba6', '#0b2e5e'],
  purple: ['#eab9ff', '#a557d8', '#6c2aa2', '#38105c'],
  orange: ['#ffdf9a', '#f5952c', '#bf5710', '#662a05'],
  red: ['#ffb6a0', '#e5452f', '#a31c1a', '#560a0f'],
} as const;

export type Material = keyof typeof RAMPS;

/** Outlines and the deepest grooves. */
export const DARK = '#1d1009';

/** A definition, and the text that uses it. */
export type Defined = readonly [definition: string, use: string];

let ids = 0;
/** A name that no other element of any picture has. */
export const newId = (): string => `i${++ids}`;

type Stop = string | readonly [at: number, color: string, opacity?: number];

const stopsOf = (stops: readonly Stop[]): string =>
  stops
    .map((stop, i) => {
      const [at, color, opacity = 1] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
      return `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** From the first colour to the last, downwards unless an angle is given. */
export function gradient(stops: readonly Stop[], angle = 90): Defined {
  const id = newId();
  const turn = (angle * Math.PI) / 180;
  const [x, y] = [Math.cos(turn), Math.sin(turn)];
  const line = `x1="${(1 - x) / 2}" y1="${(1 - y) / 2}" x2="${(1 + x) / 2}" y2="${(1 + y) / 2}"`;
  return [`<linearGradient id="${id}" ${line}>${stopsOf(stops)}</linearGradient>`, `url(#${id})`];
}

/** From the middle outwards; `y` moves the brightest point up or down, `r` is the share of the size it reaches. */
export function glow(stops: readonly Stop[], { y = 0.5, r = 0.5 } = {}): Defined {
  const id = newId();
  return [
    `<radialGradient id="${id}" cy="${y}" fy="${y}" r="${r}">${stopsOf(stops)}</radialGradient>`,
    `url(#${id})`,
  ];
}

export const definitions = (...defined: Defined[]): string =>
  `<defs>${defined.map(([definition]) => definition).join('')}</defs>`;
