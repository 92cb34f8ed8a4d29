// One engine frame: time first, then the objects that listen, then drawing.
import { settleOrder } from '../display/Container';
import { enterFrame } from '../display/frameListeners';
import { advance, runTime } from '../time/runTime';
import { beforeDrawing } from './beforeDrawing';
import { hasRenderer, renderer } from './renderer';
import { stage } from './Stage';

export function runFrame(): void {
  runTime();
  enterFrame();
  if (hasRenderer()) draw();
}

function draw(): void {
  settleOrder();
  for (const step of beforeDrawing) step();
  renderer().render({ container: stage.view });
}

/** For tests and tools: one frame, as if `ms` had passed. */
export function stepFrame(ms = 1000 / 60): void {
  advance(ms);
  runFrame();
}
