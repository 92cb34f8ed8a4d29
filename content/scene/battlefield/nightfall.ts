// The last light over the battlefield: the sun behind the town, night on the far side, and fires in it.
import { byteOf, type Light, lightOf, mix, ramp } from '../render/color';
import { noise } from '../render/noise';
import { HEIGHT, WIDTH } from './terrain';

const LOW_SUN: Light = [1.95, 1.16, 0.62];
const DUSK: Light = [0.42, 0.42, 0.76];
const HAZE = lightOf('#f3a878');

interface Fire {
  at: readonly [x: number, y: number];
  reach: number;
  light: Light;
}
const FIRES: readonly Fire[] = [
  { at: [205, 392], reach: 190, light: [1.7, 0.8, 0.26] },
  { at: [836, 1200], reach: 300, light: [3.4, 1.5, 0.42] },
];

const SUN = [120, 120] as const;

/** Rays between the roofs, as broad as clouds leave them. */
const rays = (x: number, y: number): number =>
  noise(Math.atan2(y - SUN[1] + 260, x - SUN[0] + 160) * 13 + 4, 2.5) - 0.5;

function lightAt(x: number, y: number): Light {
  const far = Math.hypot(x - SUN[0], (y - SUN[1]) * 0.78) / 1240;
  const cloud = noise(x / 430 + 5, y / 270 + 2) - 0.5;
  // Clouds and rays shift the border of the night, not its colours: they move the point between
  // sun and dusk that is read here. The rays weaken with distance and vanish where far is 1.
  const night = ramp(0.08, 0.86, far + cloud * 0.2 - rays(x, y) * 0.5 * (1 - far));
  const sky = mix(LOW_SUN, DUSK, night);
  const sum: [number, number, number] = [sky[0], sky[1], sky[2]];
  for (const { at, reach, light } of FIRES) {
    // At 95 beside the first fire near is 1 - 95 / 190 = 0.5, so a quarter of its light is added,
    // times night. Beyond the reach near is negative and its square would light the ground again;
    // hence the check.
    const near = 1 - Math.hypot(x - at[0], (y - at[1]) * 1.7) / reach;
    if (near > 0) for (let i = 0; i < 3; i++) sum[i] = (sum[i] ?? 0) + (light[i] ?? 0) * near * near * night;
  }
  return sum;
}

/** Dust that hangs in the sun. */
const hazeAt = (x: number, y: number): number => {
  const far = Math.hypot(x - SUN[0], (y - SUN[1]) * 0.8);
  return 0.17 * (1 - ramp(60, 760, far)) * (0.7 + 0.6 * noise(x / 190, y / 70));
};

const linear = Float32Array.from({ length: 256 }, (_, i) => (i / 255) ** 2.2);
/** Lamps shine in any light. */
const LAMP = 0.5;

/**
 * Changes the pixels in place, so a second call would light them twice. It has to come after the
 * stamps are pressed, or town and camp would stay unlit.
 */
export function lightUp(pixels: Buffer): void {
  for (let y = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++) {
      const at = (y * WIDTH + x) * 3;
      const light = lightAt(x, y);
      const haze = hazeAt(x, y);
      const [green, blue] = [linear[pixels[at + 1] ?? 0] ?? 0, linear[pixels[at + 2] ?? 0] ?? 0];
      // Bright spots with far more green than blue count as lamps: where own is 1 the painted
      // colour is kept, and just the haze still veils it.
      const own = ramp(LAMP, 0.8, green) * ramp(0.2, 0.4, green - blue);
      for (let i = 0; i < 3; i++) {
        const color = linear[pixels[at + i] ?? 0] ?? 0;
        const lit = color * ((light[i] ?? 1) * (1 - own) + own);
        pixels[at + i] = byteOf(lit + ((HAZE[i] ?? 0) - lit) * haze);
      }
    }
  }
}
