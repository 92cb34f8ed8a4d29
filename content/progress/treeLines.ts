// Joins what depends on each other in a tree of cells. Each cell says by a sum which strokes it has.

/** Up and down from its middle; along its upper edge to the left and to the right. */
export const STROKES = { up: 1, down: 2, left: 4, right: 8 } as const;

type Cells = readonly (readonly number[])[];

function placeOf(rows: Cells, id: number): readonly [line: number, column: number] | undefined {
  const line = rows.findIndex((cells) => cells.includes(id));
  return line < 0 ? undefined : [line, rows[line]?.indexOf(id) ?? 0];
}

/** `before`: what a cell needs; 0 is an empty cell. */
export function treeLines(rows: Cells, before: (id: number) => readonly number[]): number[][] {
  const lines = rows.map((cells) => cells.map(() => 0));
  const add = (line: number, column: number, stroke: number): void => {
    const cells = lines[line];
    if (cells) cells[column] = (cells[column] ?? 0) | stroke;
  };
  for (const [line, cells] of rows.entries())
    for (const [column, id] of cells.entries())
      for (const needed of id > 0 ? before(id) : []) {
        const [from, above] = placeOf(rows, needed) ?? [line, column];
        if (from >= line) continue;
        add(from, above, STROKES.down);
        for (let between = from + 1; between < line; between++)
          add(between, above, STROKES.up | STROKES.down);
        add(line, column, STROKES.up);
        for (let at = Math.min(above, column); at <= Math.max(above, column); at++) {
          if (at > Math.min(above, column)) add(line, at, STROKES.left);
          if (at < Math.max(above, column)) add(line, at, STROKES.right);
        }
      }
  return lines;
}
