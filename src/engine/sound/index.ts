export { Sound, SoundChannel } from './Sound';
