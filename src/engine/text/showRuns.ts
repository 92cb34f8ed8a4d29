// Puts the drawn pieces of a text where its runs lie.
import { AFTools } from './AFTools';
import type { LineRun } from './breakLines';
import { faceOf } from './Face';
import { colorOf } from './ink';
import { type Letters, lettersOf, PHASES } from './Letters';
import { piecesOf } from './pieces';
import type { Placed } from './placeRuns';
import type { TextLook } from './TextLook';
import type { TextNode } from './TextNode';

/** Pixels; larger letters needn't be sharper. */
const LARGEST = 300;

/** `density`: pixels per unit of the field. */
export function showRuns(
  node: TextNode,
  runs: readonly Placed<LineRun>[],
  look: TextLook,
  density: number,
): void {
  let count = 0;
  const show = (run: Placed<LineRun>, color: number, stroke: number): void => {
    const face = faceOf(run.style, look);
    const letters = lettersOf(face, color, stroke, Math.min(density, LARGEST / face.size));
    count = showRun(node, run, letters, count);
  };
  // All outlines lie under all letters: none covers the edge of a neighbour.
  for (const run of runs) {
    const stroke = run.style.stroke ?? look.stroke;
    if (stroke > 0) show(run, run.style.strokeColor ?? look.strokeColor, stroke);
  }
  for (const run of runs) show(run, colorOf(run.style, look), 0);
  node.end(count);
}

function showRun(node: TextNode, run: Placed<LineRun>, letters: Letters, from: number): number {
  const { density, face } = letters;
  const y = Math.round((run.top + run.height / 2 + face.sink) * density);
  let count = from;
  let { left } = run;
  for (const piece of piecesOf(run.text, AFTools.textRTL)) {
    const extent = face.extentOf(piece);
    const start = left * density * PHASES;
    left += extent.width;
    if (extent.above + extent.below <= 0) continue;
    // Words begin on a whole pixel, so that they are the same everywhere.
    const phases = piece.length > 1 ? Math.round(start / PHASES) * PHASES : Math.round(start);
    const x = Math.floor(phases / PHASES);
    const tiles = letters.tilesOf(extent);
    for (let tile = 0; tile < tiles; tile++) {
      node.put(count++, letters.take(piece, phases - x * PHASES, tile), x, y, density);
    }
  }
  return count;
}
