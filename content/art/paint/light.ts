// The one light of all pictures: it falls from above and makes flat shapes look carved, cast or cut.
import { newId } from './fills';
import { type Box, reachOf } from './reach';

const WHOLE = 'x="0" y="0" width="100%" height="100%"';
/** Pixels around shapes that a filter needs beside what it blurs. */
const ROOM = 3;

/** Most shapes get several filters, one after the other. */
let last: { shapes: string; reach: Box | undefined } = { shapes: '', reach: undefined };

/** Where a filter works: on the shapes, with room for what is blurred beyond their edges. */
function around(shapes: string, blur: number): string {
  if (last.shapes !== shapes) last = { shapes, reach: reachOf(shapes) };
  const { reach } = last;
  if (!reach) return `filterUnits="userSpaceOnUse" ${WHOLE}`;
  const room = 3 * blur + ROOM;
  const [x, y] = [Math.floor(reach.left - room), Math.floor(reach.top - room)];
  const [w, h] = [Math.ceil(reach.right + room) - x, Math.ceil(reach.bottom + room) - y];
  return `filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${w}" height="${h}"`;
}

export interface Relief {
  /** How far the edge is rounded. */
  edge?: number;
  /** How high it stands out. */
  height?: number;
  /** 0 is matt wood, 1 is polished metal. */
  shine?: number;
}

/** Gives the shapes inside edges that catch the light. */
export function raised(shapes: string, { edge = 1.5, height = 4, shine = 0.8 }: Relief = {}): string {
  const id = newId();
  const light = '<feDistantLight azimuth="268" elevation="52"/>';
  return `<defs><filter id="${id}" ${around(shapes, edge)} color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="${edge}" result="height"/>
<feDiffuseLighting in="height" surfaceScale="${height}" diffuseConstant="1.2" lighting-color="#fff" result="shade">${light}</feDiffuseLighting>
<feComposite in="SourceGraphic" in2="shade" operator="arithmetic" k1="1.12" result="lit"/>
<feSpecularLighting in="height" surfaceScale="${height}" specularConstant="${shine}" specularExponent="30" lighting-color="#ffeec2" result="gleam">${light}</feSpecularLighting>
<feComposite in="lit" in2="gleam" operator="arithmetic" k2="1" k3="1" result="metal"/>
<feComposite in="metal" in2="SourceAlpha" operator="in"/></filter></defs><g filter="url(#${id})">${shapes}</g>`;
}

/** A ground of one colour under shapes: it closes their small gaps and stands out around them. */
export function bed(shapes: string, reach: number, color: string): string {
  const id = newId();
  return `<defs><filter id="${id}" ${around(shapes, reach)}><feGaussianBlur in="SourceAlpha" stdDeviation="${reach}"/><feComponentTransfer result="ground"><feFuncA type="linear" slope="14" intercept="-2.200"/></feComponentTransfer><feFlood flood-color="${color}"/><feComposite in2="ground" operator="in"/></filter></defs><g filter="url(#${id})">${shapes}</g>`;
}

export function blurred(shapes: string, by: number): string {
  const id = newId();
  return `<defs><filter id="${id}" ${around(shapes, by)}><feGaussianBlur stdDeviation="${by}"/></filter></defs><g filter="url(#${id})">${shapes}</g>`;
}

/** Shows the shapes only inside an outline. */
export function inside(outline: string, shapes: string): string {
  const id = newId();
  return `<defs><clipPath id="${id}"><path d="${outline}"/></clipPath></defs><g clip-path="url(#${id})">${shapes}</g>`;
}

const grain = (frequency: string, octaves: number, seed: number, colors: string): string => {
  const id = newId();
  return `<defs><filter id="${id}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="${frequency}" numOctaves="${octaves}" seed="${seed}"/><feColorMatrix values="${colors}"/></filter></defs><rect width="100%" height="100%" filter="url(#${id})" opacity="0.5"/>`;
};

/** Blotches of old paper. `seed` makes sheets differ. */
export const blotches = (seed: number): string =>
  grain('0.012 0.02', 5, seed, '0 0 0 0 0.52  0 0 0 0 0.32  0 0 0 0 0.12  1.6 0 0 0 -0.72');

/** Fibres of paper, only for pictures that hardly stretch. */
export const fibres = (seed: number): string =>
  grain('0.5 0.7', 2, seed, '0 0 0 0 0.35  0 0 0 0 0.2  0 0 0 0 0.05  0.6 0 0 0 -0.28');
