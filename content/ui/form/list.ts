// Lists of rows.
import type { ListDescription } from '#kit/description';
import type { Box } from './box';
import { type Look, leaf, type Piece, piece } from './piece';

export interface ListOptions
  extends Look,
    Partial<Pick<ListDescription, 'layout' | 'columns' | 'scroll' | 'selection'>> {
  /** Between rows and columns; rows may have more room. */
  gap?: number;
  rowGap?: number;
  rowsAt?: 'center' | 'right';
}

/** Seen in place of a list's rows while it has none. */
export function whileEmpty(list: Box, sign: Box): Box {
  if (list.type !== 'leaf' || sign.type !== 'leaf') throw new Error('Only a list can be empty.');
  return { ...sign, child: { ...sign.child, whileEmpty: list.child.name } };
}

/** A list of such rows; without a row, code names one for each index. */
export function list(row?: Piece): Piece<ListOptions> {
  const of = row?.member.kind === 'component' ? row.member.of : undefined;
  return piece({ kind: 'list', row: of }, (options) => {
    const { layout = 'column', columns, gap = 8, rowGap = gap, scroll, selection, rowsAt, ...look } = options;
    const description: ListDescription = {
      row: of?.url,
      layout,
      columns,
      rowGap,
      columnGap: gap,
      align: rowsAt,
      scroll: scroll ?? (layout === 'row' ? 'x' : 'y'),
      selection,
    };
    return leaf('list', look, { list: description }, { stretches: true, scrolls: true });
  });
}
