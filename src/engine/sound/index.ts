export { Sound } from './Sound';
export { SoundChannel } from './SoundChannel';
