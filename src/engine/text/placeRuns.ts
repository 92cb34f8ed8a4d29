// Where the runs of laid-out lines lie in their field.

export type Align = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'middle' | 'bottom';

export interface Box {
  width: number;
  height: number;
  align: Align;
  verticalAlign: VerticalAlign;
  lineSpacing: number;
  /** Each run ends as far from the right edge as it would begin from the left one. */
  mirrored: boolean;
}

interface Run {
  text: string;
  width: number;
}

interface LineOf<R extends Run> {
  width: number;
  height: number;
  runs: readonly R[];
}

export type Placed<R extends Run> = R & { left: number; top: number; height: number };

export function placeRuns<R extends Run>(lines: readonly LineOf<R>[], box: Box): Placed<R>[] {
  const placed: Placed<R>[] = [];
  let top = shift(box.verticalAlign, box.height - heightOf(lines, box.lineSpacing));
  for (const line of lines) {
    let x = shift(box.align, box.width - line.width);
    for (const run of line.runs) {
      const left = box.mirrored ? box.width - x - run.width : x;
      placed.push({ ...run, left, top, height: line.height });
      x += run.width;
    }
    top += line.height + box.lineSpacing;
  }
  return placed;
}

export const heightOf = (lines: readonly { height: number }[], lineSpacing: number): number =>
  lines.reduce((sum, line) => sum + line.height, 0) + lineSpacing * Math.max(0, lines.length - 1);

/** How far text moves into the room that is left. */
function shift(align: Align | VerticalAlign, room: number): number {
  if (align === 'center' || align === 'middle') return room / 2;
  return align === 'right' || align === 'bottom' ? room : 0;
}
