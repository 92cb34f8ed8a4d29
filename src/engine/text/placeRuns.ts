// Where the runs of laid-out lines are drawn.
import type { Line } from './breakLines';
import { measure } from './measure';
import type { TextLook } from './TextLook';
import type { TextRun } from './TextRun';

export type Align = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'middle' | 'bottom';

export interface PlacedRun {
  text: string;
  style: TextRun;
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** How far text moves into the room that is left. */
export function shift(align: Align | VerticalAlign, room: number): number {
  if (align === 'center' || align === 'middle') return room / 2;
  return align === 'right' || align === 'bottom' ? room : 0;
}

/** In right-to-left languages each run ends as far from the right edge as it would begin from the left one. */
export function placeRuns(
  lines: readonly Line[],
  width: number,
  align: Align,
  lineSpacing: number,
  rightToLeft: boolean,
): PlacedRun[] {
  const placed: PlacedRun[] = [];
  let top = 0;
  for (const line of lines) {
    const bottom = top + line.height;
    let x = shift(align, width - line.width);
    for (const run of line.runs) {
      const left = rightToLeft ? width - x - run.width : x;
      placed.push({ text: run.text, style: run.style, left, right: left + run.width, top, bottom });
      x += run.width;
    }
    top = bottom + lineSpacing;
  }
  return placed;
}

/** The area that drawn runs cover, outlines included; null when there's nothing to see. */
export function inkOf(
  runs: readonly PlacedRun[],
  look: TextLook,
): { left: number; top: number; right: number; bottom: number } | null {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const run of runs) {
    const extent = measure(run.text, run.style, look);
    if (extent.above + extent.below <= 0) continue;
    const stroke = run.style.stroke ?? look.stroke;
    const beside = Math.max(0, extent.left, extent.right - extent.width) + stroke;
    const middle = (run.top + run.bottom) / 2;
    left = Math.min(left, run.left - beside);
    right = Math.max(right, run.right + beside);
    top = Math.min(top, middle - extent.above - stroke);
    bottom = Math.max(bottom, middle + extent.below + stroke);
  }
  return right > left ? { left, top, right, bottom } : null;
}
