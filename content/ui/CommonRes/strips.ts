// Strips of parchment and lines of text, of which rows are made.
import { type Box, column, FILL, type FlowOptions, type Part, pages, picture, row, stack } from '../form';

export const WIDTH = 640;
export const OFF_ON = pages('off', 'on');
export const inside = { ...FILL, left: 16, right: 16, top: 10, bottom: 10 };

/** A strip of parchment with things beside each other. */
export const strip = (h: number, ...parts: Part[]): Box =>
  stack({ w: WIDTH, h }, picture('CommonRes/row')(FILL), row({ ...inside, gap: 14 }, ...parts));

/** Texts below each other, in the room that is left. */
export const lines = (...parts: Part[]): Box =>
  column({ grow: true, w: 120, gap: 4, justify: 'center' }, ...parts);

/** One thin line of text: name at the left, values at the right. */
export const line = (options: FlowOptions, ...parts: Part[]): Box =>
  row({ w: 560, h: 40, gap: 10, pad: [0, 12], ...options }, ...parts);

/** Better and worse values have colours of their own. */
export const value = { style: 'body', at: 'right', w: 130, markup: true } as const;
