export { capabilities, type Runtime } from './capabilities';
export { stepFrame } from './frame';
export type { ScaleMode } from './layout';
export { type PlayerSettings, readPlayerSettings } from './playerSettings';
export { type Stage, stage } from './Stage';
export { type StartOptions, startEngine } from './startEngine';
export {
  DOUBLE_TAP,
  endDoubleTap,
  isDeaf,
  isSamePlace,
  type TouchDone,
  touchDone,
  wheelTurned,
} from './touches';
