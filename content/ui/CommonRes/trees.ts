// Lines between the cells of a tree, as `content/progress/treeLines.ts` tells them.
import { STROKES } from '../../progress/treeLines';
import { COLOR, drawing, type PagesPiece, type Part } from '../form';

const WIDE = 8;
const PAGES = Array.from({ length: 16 }, (_, page) => page);

/** Behind what a cell shows; `w`: its width. */
export function strokes(shape: PagesPiece, w: number): Part[] {
  const half = w / 2 + WIDE / 2;
  const stroke = (bit: number, place: object): Part =>
    drawing({
      ...place,
      fill: COLOR.gold,
      fillAlpha: 0.75,
      untouchable: true,
      show: shape(...PAGES.filter((page) => page & bit)),
    });
  return [
    stroke(STROKES.up, { w: WIDE, top: 0, h: 70 }),
    stroke(STROKES.down, { w: WIDE, top: 70, bottom: 0 }),
    stroke(STROKES.left, { left: 0, w: half, top: 0, h: WIDE }),
    stroke(STROKES.right, { right: 0, w: half, top: 0, h: WIDE }),
  ];
}
