// The red paper on which all windows about red packets stand.
import { type Box, column, FILL, type Look, type Part, type Piece, picture, SCREEN, stack } from '../form';

interface Paper {
  w: number;
  h: number;
  behind: Piece<Look>;
  /** Plain paper if absent. */
  ground?: Piece<Look>;
  close: Piece<Look>;
  /** Where its parts begin. */
  top?: number;
  over?: Part[];
}

export const redPaper = (
  { w, h, behind, ground, close, top = 50, over = [] }: Paper,
  ...parts: Part[]
): Box =>
  stack(
    SCREEN,
    behind({ ...FILL }),
    stack(
      { w, h },
      (ground ?? picture('UnionRedBagRes/paper'))(FILL),
      column({ left: 44, right: 44, top, bottom: 44, gap: 12 }, ...parts),
      close({ right: -10, top: -10 }),
      ...over,
    ),
  );
