// A field to type into, the label that lies under what is typed, and what stands beside it.
import { type Box, FILL, type Part, type PictureOptions, type Piece, stack, type TextOptions } from '../form';

const INSIDE = { ...FILL, left: 18, right: 18 } as const;

export function entry(
  frame: Piece<PictureOptions>,
  label: Piece<TextOptions>,
  place: Piece<TextOptions>,
  ...beside: Part[]
): Box {
  const room = beside.length > 0 ? 200 : 0;
  const inside = { ...INSIDE, right: 18 + room, size: 26 };
  return stack(
    { h: 66 },
    frame({ ...FILL, right: room }),
    label({ ...inside, untouchable: true }),
    place(inside),
    ...beside,
  );
}
