// The light of dusk on city and world: a low sun in gold, and shade in the violet of the sky.
import { type Light, lightOf } from './color';

const times = (light: Light, share: number): Light => [light[0] * share, light[1] * share, light[2] * share];

/** On what stands upright. */
export const SUNLIGHT = times(lightOf('#ffb878'), 2.2);
export const SKY = times(lightOf('#8d7fd0'), 0.9);
export const BOUNCE = times(lightOf('#c47a5c'), 0.55);

/** On flat ground, for each colour. */
const GOLD: Light = [1.5, 0.93, 0.68];
const SHADE: Light = [0.9, 0.69, 0.9];

/** `sun`: 0 where a cloud shades the ground, 1 in full light. */
export const onGround = (sun: number): Light => [
  SHADE[0] + (GOLD[0] - SHADE[0]) * sun,
  SHADE[1] + (GOLD[1] - SHADE[1]) * sun,
  SHADE[2] + (GOLD[2] - SHADE[2]) * sun,
];
