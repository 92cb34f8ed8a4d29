// What the windows of captives share.
import { type Box, column, type Look, type Part, type Piece, row, type TextOptions } from '../form';

/** A ruler: his head, his name, and what else is to say of him. */
export const ruler = (head: Piece<Look>, name: Piece<TextOptions>, ...lines: Piece<TextOptions>[]): Box =>
  row(
    { h: 120, gap: 18 },
    head({ w: 112, h: 112 }),
    column(
      { grow: true, gap: 4, justify: 'center' },
      name({ style: 'heading' }),
      ...lines.map((line) => line({ style: 'small' })),
    ),
  );

/** What something costs or brings: a name, and the amount with its sign. */
export const price = (name: Part, ...amount: Part[]): Box => row({ h: 44, gap: 10 }, name, ...amount);
