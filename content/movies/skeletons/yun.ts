// The clouds that close over the screen while scenes change (action "guan") and part again ("kai").
import type { SkeletonPart, SkeletonTrack } from '../../../src/engine/skeleton/format';
import { dice } from '../../art/dusk/dice';
import type { Picture } from '../../art/Picture';
import { blurred, definitions, gradient } from '../../art/paint';
import type { Skeleton } from './index';

/** Crest and foot, from the far clouds to the near ones. */
const TONES = {
  far: ['#f2a07a', '#b9586a'],
  middle: ['#f8bd8a', '#d8806e'],
  near: ['#fdd9ae', '#ea9f80'],
  front: ['#fff0d4', '#f6bd98'],
} as const;

const WIDTH = 620;
const HEIGHT = 280;
const ROWS = 11;
/** How far a cloud comes. */
const WAY = 760;
/** ms; the game plays both at double speed. */
const CLOSING = 760;
const OPENING = 660;
const LAST_START = 260;

/** A curl as on old silk: half circles that grow smaller, to the right (1) or to the left (-1). */
function curl(x: number, y: number, r: number, side: number): string {
  const ends = [-1, 1, -0.5, 0.5, -0.1].map((share) => x + side * share * r);
  const arcs = ends.slice(1).map((end, i) => {
    const half = Math.abs(end - (ends[i] ?? end)) / 2;
    return `A${half} ${half} 0 0 ${side > 0 ? 1 : 0} ${end} ${y}`;
  });
  return `M${ends[0]} ${y}${arcs.join('')}`;
}

/** Radius of a bump, as a share of the distance between its ends. */
const ROUNDNESS = 0.53;

/** Bumps around an ellipse. */
function cloud([crest, foot]: readonly [string, string], seed: number): Picture {
  const roll = dice(seed);
  const [cx, cy, rx, ry] = [WIDTH / 2, HEIGHT / 2 + 8, WIDTH / 2 - 74, HEIGHT / 2 - 70];
  const points: (readonly [x: number, y: number])[] = [];
  for (let angle = 180; angle < 528; angle += roll(26, 46)) {
    const turn = (angle * Math.PI) / 180;
    points.push([cx + Math.cos(turn) * rx, cy + Math.sin(turn) * ry]);
  }
  const bumps = points.map(([x, y], i) => {
    const [endX, endY] = points[(i + 1) % points.length] ?? [x, y];
    const r = Math.hypot(endX - x, endY - y) * ROUNDNESS;
    return { r, x: (x + endX) / 2, y: (y + endY) / 2, path: `A${r} ${r} 0 0 1 ${endX} ${endY}` };
  });
  const [startX, startY] = points[0] ?? [0, 0];
  const outline = `M${startX} ${startY}${bumps.map((bump) => bump.path).join('')}Z`;
  const curls = bumps
    .filter(({ r, y }) => r > 46 && y < cy)
    .map(({ r, x, y }, i) => curl(x, y + r * 0.3, r * 0.7, i % 2 === 0 ? 1 : -1));
  const fill = gradient([
    [0, crest],
    [0.75, foot],
    [1, foot],
  ]);
  return {
    w: WIDTH,
    h: HEIGHT,
    svg: [
      definitions(fill),
      blurred(`<path d="${outline}" fill="#5c3048" opacity="0.42" transform="translate(0 6)"/>`, 9),
      `<path d="${outline}" fill="${fill[1]}"/>`,
      `<path d="${outline}${curls.join('')}" fill="none" stroke="#fff6e2" stroke-width="2.600" stroke-linecap="round" opacity="0.8"/>`,
    ].join(''),
  };
}

const names = Object.keys(TONES);

/** Two clouds a row, from the top of the screen to its foot, each from its own side. */
const parts: (SkeletonPart & { side: number; start: number })[] = Array.from({ length: ROWS * 2 }, (_, i) => {
  const roll = dice(i + 7);
  const row = Math.floor(i / 2);
  const side = i % 2 === 0 ? -1 : 1;
  const size = 0.94 + (row / ROWS) * 0.3;
  return {
    name: `cloud${i}`,
    picture: names[Math.min(names.length - 1, Math.floor((row / ROWS) * names.length))] ?? 'far',
    x: side * (190 + roll(-60, 60)),
    y: -650 + row * 134 + roll(-14, 14),
    scaleX: side * size,
    scaleY: size,
    side,
    start: roll(0, LAST_START),
  };
});

const tracks = (track: (part: (typeof parts)[number]) => SkeletonTrack): Record<string, SkeletonTrack> =>
  Object.fromEntries(parts.map((part) => [part.name, track(part)]));

export const yun = async (): Promise<Skeleton> => ({
  density: 1,
  pictures: Object.fromEntries(Object.entries(TONES).map(([name, tones], i) => [name, cloud(tones, i + 3)])),
  parts: parts.map(({ side: _side, start: _start, ...part }) => part),
  actions: {
    guan: {
      duration: CLOSING,
      times: 1,
      tracks: tracks(({ side, start }) => ({
        x: [
          [start, side * WAY, 'cubicOut'],
          [CLOSING, 0],
        ],
      })),
    },
    kai: {
      duration: OPENING,
      times: 1,
      tracks: tracks(({ side, start }) => ({
        x: [
          [start * 0.4, 0, 'swing'],
          [OPENING, side * WAY],
        ],
      })),
    },
  },
});
