// Rows that both windows of settings have.
import type { GroupSlider, SwithBtn } from '../CommonRes';
import { type Box, FILL, type Part, type Piece, picture, row, stack, type TextOptions } from '../form';

type Label = Piece<TextOptions>;

/** A name, and what is set beside it. */
export const setting = (label: Label, control: Part): Box =>
  row({ h: 68, gap: 12 }, label({ grow: true, lines: 2, middle: true }), control);

export const headline = (label: Label): Box =>
  stack({ h: 48 }, picture('CommonRes/ribbon')(FILL), label({ style: 'number', at: 'center', ...FILL }));

/** A switch with the volume below it. */
export const sound = (
  name: Label,
  button: typeof SwithBtn,
  volume: Label,
  slider: typeof GroupSlider,
): Part[] => [
  setting(name, button()),
  row({ h: 104, gap: 8 }, volume({ style: 'small', w: 110, lines: 2, middle: true }), slider({ w: 440 })),
];
