// Members that are only there to be touched or to frame something.
import { FILL } from './box';
import { drawing, type Look, type Piece, piece } from './piece';
import { COLOR } from './style';

/** Darkens what lies behind a window and takes the taps beside it. */
export const mask: Piece<Look> = piece({ kind: 'drawing' }, (options) =>
  drawing({ fill: COLOR.night, fillAlpha: 0.7, ...FILL, ...options }),
);

/** An invisible place to tap. */
export const area: Piece<Look> = piece({ kind: 'drawing' }, (options) =>
  drawing({ fillAlpha: 0, ...FILL, ...options }),
);

/** The frame around a text input. */
export const field: Piece<Look> = piece({ kind: 'drawing' }, (options) =>
  drawing({ fill: 0xe4cd9f, line: 2, lineColor: COLOR.brown, radius: 8, h: 56, ...options }),
);
