export { CallList } from './CallList';
export { advance, now, startClock, stopClock } from './clock';
export { Ease, type EaseFunction } from './Ease';
export { cancelDelay, delay } from './schedule';
export { Timer } from './Timer';
export { Tween, type TweenOptions } from './Tween';
export { offTick30, onTick30 } from './tick30';
export { ticker } from './ticker';
