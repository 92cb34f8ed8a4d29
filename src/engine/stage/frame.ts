// One engine frame: time first, then the objects that listen, then drawing.
import { enterFrame } from '../display/frameListeners';
import { advance, runTime } from '../time/runTime';
import { settleDrawing } from './beforeDrawing';
import { fitCanvas } from './fitCanvas';
import { hasRenderer, renderer } from './renderer';
import { stage } from './Stage';

/** One for all frames, as nothing in a steady frame is to be thrown away. */
const whatToDraw = { container: stage.view };

export function runFrame(): void {
  runTime();
  enterFrame();
  if (hasRenderer()) draw();
}

/** Before the first picture there is nothing to draw, and the start has better use for the time. */
let begun = false;

function draw(): void {
  // Shaders that are made while the graphics card is lost fail, and the frame with them.
  if ((!begun && !begin()) || renderer().context.isLost) return;
  fitCanvas();
  settleDrawing();
  renderer().render(whatToDraw);
}

function begin(): boolean {
  begun = stage.numChildren > 0;
  renderer().canvas.hidden = !begun;
  return begun;
}

/** For tests and tools: one frame, as if `ms` had passed. */
export function stepFrame(ms = 1000 / 60): void {
  advance(ms);
  runFrame();
}
