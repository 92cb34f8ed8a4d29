// The house style's materials: bronze, parchment, lacquer and night, as fills and carved shapes for vector pictures.

/** Light to dark. */
export const RAMPS = {
  bronze: ['#ffe9a8', '#e2ad55', '#a86a2a', '#6b3d17'],
  parchment: ['#fdf1d6', '#f4e0b8', '#e3c58e', '#c99f63'],
  vermilion: ['#ff9a6b', '#e0502f', '#a82a1c', '#611310'],
  jade: ['#b8f0b0', '#4fae6b', '#24734a', '#10402c'],
  gold: ['#fff3b0', '#ffc93e', '#d98a16', '#8a4a08'],
  ink: ['#5d7a99', '#2f4763', '#1b2b40', '#0d1624'],
  stone: ['#e3dccb', '#a79c86', '#6f6551', '#3c3528'],
  white: ['#ffffff', '#f0ece0', '#cfc6b2', '#8f856f'],
  green: ['#c6ffb0', '#5fd158', '#24883a', '#0f4a22'],
  blue: ['#b5e8ff', '#3fa2ea', '#1c5fb0', '#0c3064'],
  purple: ['#f2c4ff', '#b45ce6', '#7429ad', '#3c1063'],
  orange: ['#ffe3a3', '#ff9d2e', '#c85a0c', '#6e2c04'],
  red: ['#ffc0ad', '#f0452f', '#ab1a1a', '#5c0a10'],
} as const;

/**
 * Follows the keys of the ramps, so a new ramp becomes a material without further changes, and a
 * misspelled name does not compile.
 */
export type Material = keyof typeof RAMPS;

/**
 * One counter for the whole module, and it is not reset. Pictures may end up in one document,
 * where two definitions with the same id would make one picture take the other's paint.
 */
let ids = 0;
/** A name that no other element of any picture has. */
export const newId = (): string => `i${++ids}`;

/** A gradient from light to dark; gives its definition and how to use it. */
export function gradient(
  stops: readonly (string | [at: number, color: string, opacity?: number])[],
  angle = 90,
): [definition: string, fill: string] {
  const id = newId();
  // The angle turns clockwise, since y points down: 90 runs from top to bottom, 0 from left to
  // right.
  const turn = (angle * Math.PI) / 180;
  const [x, y] = [Math.cos(turn), Math.sin(turn)];
  // Plain colors are spread evenly by their place in the list: four of them stand at 0, 1/3, 2/3
  // and 1. A list of plain colors needs at least two, because one alone would divide zero by zero.
  const parts = stops.map((stop, i) => {
    const [at, color, opacity = 1] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
    return `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`;
  });
  // Ends as fractions of the painted shape's box, set around its middle. At 90 degrees the line
  // goes from 0.5, 0 to 0.5, 1; at 45 from about 0.15 to 0.85 on both axes.
  const line = `x1="${(1 - x) / 2}" y1="${(1 - y) / 2}" x2="${(1 + x) / 2}" y2="${(1 + y) / 2}"`;
  // The two belong together: the fill only works where the definition is in the same document.
  return [`<linearGradient id="${id}" ${line}>${parts.join('')}</linearGradient>`, `url(#${id})`];
}

/**
 * Neither centre nor radius is written, so the defaults of SVG hold: from the middle of the
 * shape's box to its edge. On an ellipse the glow is stretched along with the box.
 */
export function glow(stops: readonly [at: number, color: string, opacity: number][]): [string, string] {
  const id = newId();
  const parts = stops.map(
    ([at, color, opacity]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return [`<radialGradient id="${id}">${parts.join('')}</radialGradient>`, `url(#${id})`];
}

/**
 * Gives an element that is still open: whoever calls it adds attributes and the closing `/>`. A
 * larger inset gives the same outline further in, which is how rims and layers are made from one
 * shape.
 */
type Shape = (inset: number) => string;

/** A rectangle whose corners are cut the way carpenters cut them: a small step inwards. */
export function plate(w: number, h: number, cut: number): Shape {
  return (inset) => {
    const [l, t, r, b] = [inset, inset, w - inset, h - inset];
    // Corners shrink more slowly than the inset grows, and never below 2. A cut of 10 at inset 5
    // gives 8, and the step below is then 3.6.
    const c = Math.max(2, cut - inset * 0.4);
    const s = c * 0.45;
    // Clockwise from the top left. Each corner is two curves that meet at the step, `s` in from
    // both sides.
    return `<path d="M${l + c} ${t}H${r - c}Q${r - c} ${t + s} ${r - s} ${t + s}Q${r - s} ${t + c} ${r} ${t + c}V${b - c}Q${r - s} ${b - c} ${r - s} ${b - s}Q${r - c} ${b - s} ${r - c} ${b}H${l + c}Q${l + c} ${b - s} ${l + s} ${b - s}Q${l + s} ${b - c} ${l} ${b - c}V${t + c}Q${l + s} ${t + c} ${l + s} ${t + s}Q${l + c} ${t + s} ${l + c} ${t}Z"`;
  };
}

export function round(w: number, h: number, radius: number): Shape {
  // The radius shrinks with the inset, so nested outlines stay parallel: 12 at inset 5 becomes 7.
  // It stops at 1.
  return (inset) =>
    `<rect x="${inset}" y="${inset}" width="${w - 2 * inset}" height="${h - 2 * inset}" rx="${Math.max(1, radius - inset)}"`;
}

/**
 * The inset has to stay below half the size, or the radius turns negative.
 */
export function disc(size: number): Shape {
  return (inset) => `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - inset}"`;
}

const fill = (shape: Shape, inset: number, paint: string, more = ''): string =>
  `${shape(inset)} fill="${paint}" ${more}/>`;

/**
 * The line lies centred on the inset, with half its width to each side.
 */
const stroke = (shape: Shape, inset: number, color: string, width: number, opacity = 1): string =>
  `${shape(inset)} fill="none" stroke="${color}" stroke-width="${width}" stroke-opacity="${opacity}"/>`;

/** A carved piece: dark outline, metal rim that catches the light from above, and a body inside. */
export function carved(
  shape: Shape,
  body: Material,
  { rim = 'bronze' as Material, width = 4, sheen = true } = {},
): string {
  const [rimDefinition, rimPaint] = gradient(RAMPS[rim]);
  const [light, middle, dark, deep] = RAMPS[body];
  // Places are given by hand, so the light tone is just a thin edge at the top and most of the
  // body lies between middle and dark.
  const [bodyDefinition, bodyPaint] = gradient([
    [0, light],
    [0.12, middle],
    [0.72, dark],
    [1, deep],
  ]);
  // White that is gone at half the height; the last stop holds from there on, so the lower half
  // stays clear.
  const [sheenDefinition, sheenPaint] = gradient([
    [0, '#ffffff', 0.5],
    [0.45, '#ffffff', 0.08],
    [0.5, '#ffffff', 0],
  ]);
  // Full shapes stacked from the outside in, each covering the middle of the one before. With a
  // width of 4 the insets are 0.5, 1.8, 5.8, 7.2 and 8.4, so 4 units of metal and 1.4 of dark
  // groove stay visible.
  return [
    `<defs>${rimDefinition}${bodyDefinition}${sheenDefinition}</defs>`,
    fill(shape, 0.5, '#1c0f08'),
    fill(shape, 1.8, rimPaint),
    fill(shape, 1.8 + width, '#2a160a'),
    fill(shape, 3.2 + width, bodyPaint),
    sheen ? fill(shape, 4.4 + width, sheenPaint) : '',
  ].join('');
}

/** Old paper with grain and darker edges, in a bronze frame. */
export function paper(shape: Shape, { rim = 'bronze' as Material, width = 5, grain = true } = {}): string {
  const [rimDefinition, rimPaint] = gradient(RAMPS[rim]);
  const [paperDefinition, paperPaint] = gradient([
    [0, '#fbeecf'],
    [0.5, '#f3dfb5'],
    [1, '#e6c991'],
  ]);
  const noise = newId();
  const clip = newId();
  // Used by both the clip and the paper itself, so the grain ends where the paper ends and does
  // not reach the frame. The filter gives the noise one brown and takes its opacity from the red
  // channel, 0.9 times red less 0.36: red of 0.4 or less leaves no grain. The fixed seed keeps the
  // pattern the same.
  const inside = 3 + width;
  return [
    `<defs>${rimDefinition}${paperDefinition}`,
    `<filter id="${noise}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="0.035 0.06" numOctaves="4" seed="7"/>`,
    '<feColorMatrix values="0 0 0 0 0.45  0 0 0 0 0.28  0 0 0 0 0.1  0.9 0 0 0 -0.36"/></filter>',
    `<clipPath id="${clip}">${shape(inside)}/></clipPath></defs>`,
    fill(shape, 0.5, '#1c0f08'),
    fill(shape, 1.8, rimPaint),
    fill(shape, 1 + width, '#3a1f0e'),
    fill(shape, inside, paperPaint),
    grain
      ? `<g clip-path="url(#${clip})"><rect width="100%" height="100%" filter="url(#${noise})" opacity="0.5"/></g>`
      : '',
    stroke(shape, inside + 1, '#8d5a2b', 2, 0.55),
    stroke(shape, inside + 4, '#fff6dc', 1.2, 0.7),
  ].join('');
}

/** Dark glass of night: backgrounds of full screens, slots and text fields. */
export function night(shape: Shape, { rim = 'bronze' as Material, width = 2, opacity = 0.94 } = {}): string {
  const [rimDefinition, rimPaint] = gradient(RAMPS[rim]);
  const [definition, paint] = gradient(['#0f1a2a', '#1b2c44']);
  // A width of 0 leaves out the rim. The black line starts where the glass starts: at width 2 the
  // glass begins at 2.5, and the line, centred on 3.5 and 2 wide, covers 2.5 to 4.5 as an inner
  // shadow.
  return [
    `<defs>${rimDefinition}${definition}</defs>`,
    width > 0 ? fill(shape, 0.5, rimPaint, 'opacity="0.9"') : '',
    fill(shape, 0.5 + width, paint, `opacity="${opacity}"`),
    stroke(shape, 1.5 + width, '#000000', 2, 0.45),
  ].join('');
}

/** A cloud scroll, the ornament of all corners. `size` is the side of the square that it fills. */
export function cloudScroll(
  x: number,
  y: number,
  size: number,
  flipX = 1,
  flipY = 1,
  material: Material = 'bronze',
): string {
  const [definition, paint] = gradient(RAMPS[material], 45);
  // The scroll is drawn on a grid of 40, so a size of 80 doubles it, strokes included. A flip of
  // -1 mirrors it around `x`, `y`, which is therefore the outer corner in each direction.
  const s = size / 40;
  return `<defs>${definition}</defs><g transform="translate(${x} ${y}) scale(${flipX * s} ${flipY * s})" stroke-linecap="round" fill="none">
<path id="" d="M3 38V12Q3 3 12 3H38M9 33V17Q9 9 17 9Q25 9 25 16Q25 22 19 22Q14 22 14 18Q14 15 17.500 15M33 9H28" stroke="#1c0f08" stroke-width="6.500"/>
<path d="M3 38V12Q3 3 12 3H38M9 33V17Q9 9 17 9Q25 9 25 16Q25 22 19 22Q14 22 14 18Q14 15 17.500 15M33 9H28" stroke="${paint}" stroke-width="3.600"/></g>`;
}

/** The ornament in all four corners. */
export function corners(w: number, h: number, size: number, inset = 0): string {
  // The right and lower scrolls are anchored at the far edges and flipped, so all four grow
  // inwards from their corners.
  return [
    cloudScroll(inset, inset, size),
    cloudScroll(w - inset, inset, size, -1, 1),
    cloudScroll(inset, h - inset, size, 1, -1),
    cloudScroll(w - inset, h - inset, size, -1, -1),
  ].join('');
}
