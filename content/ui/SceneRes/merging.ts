// Windows that show what merging uses up, and what comes of it.
import { ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import {
  type Box,
  COLOR,
  FILL,
  fullScreen,
  list,
  type Piece,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Supplies the parts and the layout for windows that merge things. mergeParts puts the same cell
 * into both lists, and mergeWindow arranges the resulting parts.
 */
export const mergeParts = <Row extends Piece>(cell: Row) => ({
  IsNone: pages('nothing', 'some'),
  bgCom: CommonFullScreenWnd,
  lstBase: list(cell),
  lstEnd: list(cell),
  desStr: text,
  btnComOneKey: ButtonSmall,
});

/**
 * Derived from mergeParts, so a part added there is known to the layout too; the cell's type
 * widens to Piece.
 */
type MergeParts = ReturnType<typeof mergeParts>;

export function mergeWindow(m: MergeParts, gap: number): Box {
  const some = m.IsNone('some');
  // Called once for each list, so both shelves look alike; gap serves columns and rows.
  const shelf = (cells: MergeParts['lstBase']): Box =>
    stack(
      { grow: true, show: some },
      picture('CommonRes/nightPanel')(FILL),
      cells({
        left: 24,
        right: 24,
        top: 24,
        bottom: 24,
        layout: 'grid',
        columns: 4,
        gap,
        rowGap: gap,
        scroll: 'y',
        selection: 'none',
        rowsAt: 'center',
      }),
    );
  // On 'nothing' only desStr is left of the content, in parchment, as page 0 is 'nothing'.
  return fullScreen(
    m.bgCom,
    m.desStr({
      at: 'center',
      lines: 2,
      middle: true,
      by: m.IsNone.changes({ color: { 0: COLOR.parchment } }),
    }),
    shelf(m.lstBase),
    row({ justify: 'center', h: 64, show: some }, picture('CommonRes/arrow')({ w: 64, h: 64, rotation: 90 })),
    shelf(m.lstEnd),
    row({ justify: 'center', h: 88 }, m.btnComOneKey({ w: 240, h: 76, show: some, purpose: 'main' })),
  );
}
