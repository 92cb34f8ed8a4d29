// Everything that happens by itself, once a frame: ticker callbacks, the 30 ms tick, timers and tweens.
import { now } from './clock';
import { runTimers } from './schedule';
import { runTweens } from './Tween';
import { runTick30 } from './tick30';
import { runTicker } from './ticker';

export { advance } from './clock';

export function runTime(): void {
  const time = now();
  runTicker(time);
  runTick30(time);
  runTimers(time);
  runTweens(time);
}
