// How windows are put together: a frame, and parts below each other inside it.
import { type Box, column, FILL, type Part, stack } from './box';
import type { ComponentPiece } from './component';
import { GAP, SCREEN } from './style';

interface DialogOptions {
  h: number;
  w?: number;
  frame: ComponentPiece;
  /** What darkens the map, where the dialog has it. */
  behind?: Part;
  gap?: number;
}

/** Inside the bronze edge of a dialog's frame, below its title. */
export const INSIDE = { left: 44, right: 44, top: 92, bottom: 44 } as const;

/** A dialog in the middle of the screen. */
export function dialog({ h, w = 690, frame, behind, gap = GAP.near }: DialogOptions, ...parts: Part[]): Box {
  const panel = stack({ w, h }, frame(FILL), column({ ...INSIDE, gap }, ...parts));
  return stack(SCREEN, ...(behind ? [behind] : []), panel);
}

/** A window that covers the map; its parts stand below the title, on the light sheet. */
export const fullScreen = (frame: ComponentPiece, ...parts: Part[]): Box =>
  stack(SCREEN, frame(FILL), column({ left: 28, right: 28, top: 124, bottom: 32, gap: GAP.near }, ...parts));
