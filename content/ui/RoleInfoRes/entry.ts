// A field to type into, and what stands beside it.
import { type Box, FILL, type Part, type PictureOptions, type Piece, stack, type TextOptions } from '../form';

const INSIDE = { ...FILL, left: 18, right: 18 } as const;

export const entry = (frame: Piece<PictureOptions>, place: Piece<TextOptions>, ...beside: Part[]): Box =>
  stack(
    { h: 66 },
    frame({ ...FILL, right: beside.length > 0 ? 200 : 0 }),
    place({ ...INSIDE, right: beside.length > 0 ? 218 : 18, size: 26 }),
    ...beside,
  );
