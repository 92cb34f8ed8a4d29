// What windows, rows and fields are framed with.
import { edges, type Picture, type Pictures } from '../Picture';
import {
  brackets,
  CLOUD,
  corners,
  definitions,
  gradient,
  hollow,
  lacquer,
  night,
  paper,
  plate,
  RAMPS,
  raised,
  round,
  wire,
} from '../paint';

/** A picture whose corners keep their shape when it stretches. */
export const frame = (w: number, h: number, svg: string, x: number, y = x): Picture => ({
  w,
  h,
  svg,
  grid: edges(w, h, x, y),
});

/** A lacquered board in cast brackets; titles stand on it. */
const titleBoard = (w: number, h: number): string =>
  lacquer(round(w, h, 8), 'vermilion', { rim: 5 }) + brackets(corners(w, h, 34, 1.5));

/** A band of silk that fades out at both ends; its colours from there to the middle. */
function ribbon(w: number, h: number, [end, side, middle]: readonly [string, string, string]): string {
  const silk = gradient(
    [
      [0, end, 0],
      [0.25, side, 0.95],
      [0.5, middle, 1],
      [0.75, side, 0.95],
      [1, end, 0],
    ],
    0,
  );
  const thread = gradient(
    [
      [0, '#e2ad55', 0],
      [0.5, '#ffe3a0', 1],
      [1, '#e2ad55', 0],
    ],
    0,
  );
  const line = (y: number): string => `<rect y="${y}" width="${w}" height="1.500" fill="${thread[1]}"/>`;
  return `${definitions(silk, thread)}<rect y="2" width="${w}" height="${h - 4}" fill="${silk[1]}"/>${line(2)}${line(h - 4)}`;
}

/** Night silk that fades out to the sides; rewards lie on it. */
function curtain(w: number, h: number): string {
  const silk = gradient(
    [
      [0, '#16283c', 0],
      [0.18, '#1b3048', 0.92],
      [0.5, '#27435f', 0.96],
      [0.82, '#1b3048', 0.92],
      [1, '#16283c', 0],
    ],
    0,
  );
  const thread = gradient(
    [
      [0, '#e2ad55', 0],
      [0.5, '#ffe3a0', 1],
      [1, '#e2ad55', 0],
    ],
    0,
  );
  const line = (y: number, height: number): string =>
    `<rect y="${y}" width="${w}" height="${height}" fill="${thread[1]}"/>`;
  return `${definitions(silk, thread)}<rect width="${w}" height="${h}" fill="${silk[1]}"/>${line(2, 3)}${line(9, 1)}${line(h - 5, 3)}${line(h - 10, 1)}`;
}

/** A thin line between parts of a window, with a bead in its middle. */
function divider(w: number): string {
  const line = gradient(
    [
      [0, '#8d5a2b', 0],
      [0.5, '#8d5a2b', 0.9],
      [1, '#8d5a2b', 0],
    ],
    0,
  );
  return `${definitions(line)}<rect y="5" width="${w}" height="2" fill="${line[1]}"/>${raised(`<path d="M${w / 2 - 9} 6L${w / 2} 0.500L${w / 2 + 9} 6L${w / 2} 11.500Z" fill="${RAMPS.bronze[1]}"/>`, { edge: 0.7, height: 2 })}`;
}

const tint = (color: string, opacity: number, line: string): string =>
  `<rect width="64" height="64" rx="8" fill="${color}" opacity="${opacity}"/><rect x="1" y="1" width="62" height="62" rx="7" fill="none" stroke="${line}" stroke-opacity="0.45" stroke-width="1.600"/>`;

export const frames: Pictures = {
  /** Frame of windows and dialogs. */
  panel: frame(320, 360, paper(round(320, 360, 7), { rim: 8 }) + brackets(corners(320, 360, 56, 1)), 64),
  /** A quieter sheet on a panel. */
  sheet: frame(280, 360, paper(plate(280, 360, 10), { rim: 2, seed: 12, smooth: true }), 26),
  /** Behind lists on a panel. */
  well: frame(64, 64, tint('#5b3a22', 0.2, '#5b3a22'), 14),
  row: frame(200, 80, paper(plate(200, 80, 8), { rim: 3, fillet: false, seed: 21 }), 24),
  rowDark: frame(96, 72, night(plate(96, 72, 8), { rim: 2.5 }), 22),
  dark: frame(72, 72, night(round(72, 72, 10), { rim: 2.5 }), 20),
  shade: frame(48, 48, '<rect width="48" height="48" rx="10" fill="#0a111b" opacity="0.66"/>', 14),
  /** Frame of windows that lie on the night instead of paper. */
  nightPanel: frame(
    160,
    160,
    night(round(160, 160, 7), { rim: 6, opacity: 0.97 }) + wire(corners(160, 160, 34, 11), CLOUD, 'bronze'),
    56,
  ),
  title: frame(240, 76, titleBoard(240, 76), 40, 36),
  ribbon: frame(160, 48, ribbon(160, 48, ['#7d1f16', '#9c281b', '#c23c26']), 60, 20),
  ribbonBlue: frame(160, 48, ribbon(160, 48, ['#16283c', '#1f3a56', '#2f5274']), 60, 20),
  curtain: frame(300, 60, curtain(300, 60), 120, 16),
  input: frame(72, 60, hollow(round(72, 60, 9)), 20),
  divider: frame(160, 12, divider(160), 60, 4),
};
