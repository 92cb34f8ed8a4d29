// The materials at work: framed paper, lacquer and night, from which all windows are made.
import { DARK, definitions, gradient, type Material, RAMPS } from './fills';
import { blotches, blurred, fibres, inside, raised } from './light';
import { ring, type Shape, solid } from './shapes';

/** Room for the shadow around a piece. */
export const SHADOW = 2;

interface Rim {
  metal?: Material;
  /** Thickness of the metal. */
  rim?: number;
}

/** A bar of metal along the edge, in a dark groove. */
export function rim(shape: Shape, { metal = 'bronze', rim: width = 5 }: Rim = {}): string {
  const fill = gradient([RAMPS[metal][1], RAMPS[metal][2]]);
  return [
    definitions(fill),
    `${ring(shape, SHADOW, SHADOW + width + 2)} fill="${DARK}"/>`,
    raised(`${ring(shape, SHADOW + 0.9, SHADOW + width + 0.6)} fill="${fill[1]}"/>`, {
      edge: width * 0.22,
      height: width * 0.7,
    }),
  ].join('');
}

const cast = (shape: Shape): string =>
  `<g transform="translate(0 2)">${blurred(`${solid(shape, SHADOW + 0.5)} fill="#000" opacity="0.55"/>`, 1.2)}</g>`;

/** Darkness that the frame throws on what it holds. */
const shade = (shape: Shape, at: number, color: string, width: number, opacity: number): string =>
  inside(
    shape(at),
    blurred(
      `${solid(shape, at - width * 0.3)} fill="none" stroke="${color}" stroke-width="${width}" opacity="${opacity}"/>`,
      width * 0.5,
    ),
  );

/** Old paper in a metal frame. */
export function paper(
  shape: Shape,
  {
    seed = 4,
    fillet = true,
    smooth,
    ...frame
  }: Rim & { seed?: number; fillet?: boolean; smooth?: true } = {},
): string {
  const width = frame.rim ?? 5;
  const start = SHADOW + width + 1;
  const fill = gradient(['#f9ebcb', '#f1dcb1', '#ebd0a0']);
  const line = start + 5;
  return [
    definitions(fill),
    cast(shape),
    `${solid(shape, start)} fill="${fill[1]}"/>`,
    inside(shape(start), blotches(seed) + (smooth ? '' : fibres(seed + 5))),
    shade(shape, start, '#7a4a1c', 14, 0.7),
    fillet
      ? raised(`${ring(shape, line, line + 1.6)} fill="${RAMPS.bronze[1]}"/>`, { edge: 0.5, height: 1.6 })
      : '',
    rim(shape, frame),
  ].join('');
}

/** Lacquered wood, carved with a fillet: buttons, tabs and title plates. */
export function lacquer(
  shape: Shape,
  color: Material,
  { fillet = true, ...frame }: Rim & { fillet?: boolean } = {},
): string {
  const [light, middle, dark, deep] = RAMPS[color];
  const start = SHADOW + (frame.rim ?? 4) + 1;
  const body = gradient([
    [0, middle],
    [0.55, dark],
    [1, deep],
  ]);
  const dawn = gradient([
    [0, light, 0.75],
    [0.4, light, 0.12],
    [1, light, 0],
  ]);
  const line = gradient([
    [0, light, 0.9],
    [0.5, light, 0.25],
    [1, light, 0.5],
  ]);
  return [
    definitions(body, dawn, line),
    cast(shape),
    `${solid(shape, start)} fill="${body[1]}"/>`,
    inside(shape(start), blurred(`${solid(shape, start + 4)} fill="${dawn[1]}"/>`, 3)),
    shade(shape, start, deep, 5, 0.8),
    fillet ? `${solid(shape, start + 3)} fill="none" stroke="${line[1]}" stroke-width="1.2"/>` : '',
    rim(shape, { rim: 4, ...frame }),
  ].join('');
}

/** The blue of the night behind glass: slots, fields and full-screen grounds. */
export function night(shape: Shape, { opacity = 0.92, ...frame }: Rim & { opacity?: number } = {}): string {
  const width = frame.rim ?? 2;
  const start = SHADOW + width + 0.5;
  const fill = gradient(['#101a29', '#1c2e45']);
  return [
    definitions(fill),
    `${solid(shape, start)} fill="${fill[1]}" opacity="${opacity}"/>`,
    shade(shape, start, '#000', 7, 0.7),
    width > 0 ? rim(shape, { rim: width, ...frame }) : '',
  ].join('');
}

/** A hollow cut into paper: what is typed stands in it. */
export function hollow(shape: Shape): string {
  const ground = gradient(['#dcc08c', '#ead2a2']);
  const edge = gradient(['#6b431f', '#c99f63', '#fff3d4']);
  return [
    definitions(ground, edge),
    `${solid(shape, 1)} fill="${edge[1]}"/>`,
    `${solid(shape, 2.4)} fill="${ground[1]}"/>`,
    inside(
      shape(2.4),
      `<g transform="translate(0 3)">${blurred(`${ring(shape, -8, 2)} fill="#4a2a10" opacity="0.75"/>`, 2.5)}</g>`,
    ),
  ].join('');
}
