// Draws runs of text onto a canvas.
import type { PlacedRun } from './placeRuns';
import { cssColor, fontOf, type TextLook } from './TextLook';

/** All outlines lie under all letters: none covers the edge of a neighbour. */
export function drawRuns(
  pen: CanvasRenderingContext2D,
  runs: readonly PlacedRun[],
  look: TextLook,
  rightToLeft: boolean,
): void {
  pen.textBaseline = 'middle';
  pen.lineJoin = 'round';
  pen.textAlign = rightToLeft ? 'right' : 'left';
  pen.direction = rightToLeft ? 'rtl' : 'ltr';
  for (const { text, style, left, right, top, bottom } of runs) {
    const stroke = style.stroke ?? look.stroke;
    if (stroke <= 0) continue;
    pen.font = fontOf(style, look);
    pen.lineWidth = stroke * 2;
    pen.strokeStyle = cssColor(style.strokeColor ?? look.strokeColor);
    pen.strokeText(text, rightToLeft ? right : left, (top + bottom) / 2);
  }
  for (const { text, style, left, right, top, bottom } of runs) {
    pen.font = fontOf(style, look);
    pen.fillStyle = cssColor(style.color ?? look.color);
    pen.fillText(text, rightToLeft ? right : left, (top + bottom) / 2);
  }
}
