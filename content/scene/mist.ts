// The mist over the city's locked areas: a bank of round clouds in the evening light.
import { dice } from '../art/dusk/dice';
import { byteOf, lightOf } from './render/color';
import { rough } from './render/noise';
import type { Painted } from './render/paint';

const LIT = lightOf('#ffe9d2');
const WARM = lightOf('#eda98f');
const SHADE = lightOf('#6f5590');

/** The area's diamond, and room for what rolls over its edges. */
const AREA = { w: 480, h: 240 };
/**
 * The canvas is 630 by 370. The diamond touches its lower edge and is centred across, so its
 * middle lies at (315, 250) and the spare height is all above.
 */
const MIST = { w: AREA.w + 150, h: AREA.h + 130 };

/** Pixels by which clouds rise over the area's upper edges, and how flat they are. */
const OVER = 10;
const FLAT = 0.78;

/**
 * A cloud's foot is at y and its drawn middle lies high pixels above that. The radius r holds
 * across; downwards it's multiplied by FLAT.
 */
interface Puff {
  x: number;
  y: number;
  r: number;
  high: number;
}

function puffsOf(seed: number): Puff[] {
  const roll = dice(seed + 5);
  const puffs: Puff[] = [];
  const steps = 7;
  for (let i = 0; i <= steps; i++) {
    for (let k = 0; k <= steps; k++) {
      // Places on a grid of eight by eight, each shifted by up to 0.3 of a step, in shares from
      // the area's middle.
      const [a, b] = [(i + roll(-0.3, 0.3)) / steps - 0.5, (k + roll(-0.3, 0.3)) / steps - 0.5];
      const isRim = i === 0 || k === 0 || i === steps || k === steps;
      // Turns the square grid into the diamond: a - b goes across and a + b goes down. The place
      // (-0.5, -0.5) becomes the upper tip at (315, 130), and (0.5, -0.5) the right one at (555,
      // 250).
      const x = MIST.w / 2 + ((a - b) * AREA.w) / 2;
      const y = MIST.h - AREA.h / 2 + ((a + b) * AREA.h) / 2;
      const high = isRim ? 0 : roll(4, 30);
      // What stands behind the area must stay in sight.
      const top = MIST.h - AREA.h + (Math.abs(x - MIST.w / 2) / AREA.w) * AREA.h - OVER;
      // A cloud shrinks until its upper edge stays below that line, but not under a radius of 20.
      const r = Math.min(isRim ? roll(36, 58) : roll(36, 76), Math.max(20, (y - high - top) / FLAT));
      // The outer bound wins: if a cloud can't keep clear of both the upper line and the canvas's
      // lower edge, it's the upper line that holds.
      puffs.push({ x, y: Math.max(top + r * FLAT + high, Math.min(y - 14, MIST.h - r * 0.8 - 6)), r, high });
    }
  }
  // From back to front, because paintMist lays each cloud over the ones before.
  return puffs.sort((one, other) => one.y - other.y);
}

/** A veil over the whole area, from which the clouds rise. */
const HAZE = lightOf('#c58a96');
function hazeAt(x: number, y: number): number {
  const across = Math.abs(x - MIST.w / 2) / (AREA.w / 2);
  const along = Math.abs(y - MIST.h + AREA.h / 2 + 8) / (AREA.h / 2);
  // The two shares add up to one on the diamond's edge. The veil is at its full 0.8 up to a sum of
  // 0.84 and gone at 1.04, which makes the edge soft.
  return 0.8 * Math.min(1, Math.max(0, (1.04 - across - along) * 5));
}

export function paintMist(seed: number): Painted {
  const { w: width, h: height } = MIST;
  const pixels = Buffer.alloc(width * height * 4);
  const puffs = puffsOf(seed);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      // The place that is looked up gets shifted, not the clouds, which frays all outlines at
      // once. The second noise is taken 50 further along, so both directions sway independently.
      const swayX = 26 * (rough(x / 30, y / 24, 3) - 0.5);
      const swayY = 22 * (rough(x / 30 + 50, y / 24, 3) - 0.5);
      const haze = hazeAt(x + swayX, y + swayY);
      // Colors are kept multiplied by their cover while the layers are blended.
      let [red, green, blue, cover] = [HAZE[0] * haze, HAZE[1] * haze, HAZE[2] * haze, haze];
      for (const puff of puffs) {
        const dx = (x + swayX - puff.x) / puff.r;
        const dy = (y + swayY - puff.y + puff.high) / (puff.r * FLAT);
        const far = dx * dx + dy * dy;
        if (far >= 1) continue;
        // Height of a ball's surface above this pixel, one in the middle and zero at the rim. With
        // dx and dy it gives the direction the surface faces, and the light comes from the upper
        // left.
        const up = Math.sqrt(1 - far);
        const light = Math.min(1, Math.max(0, 0.4 + 0.62 * (-0.5 * dx - 0.72 * dy + 0.35 * up)));
        const part = Math.min(1, (1 - far) * 2.4) * 0.92;
        // Two ramps joined at 0.5: a light of 0.25 is halfway from SHADE to WARM, one of 0.75
        // halfway from WARM to LIT.
        const [from, to, share] = light < 0.5 ? [SHADE, WARM, light * 2] : [WARM, LIT, light * 2 - 1];
        red += (from[0] + (to[0] - from[0]) * share - red) * part;
        green += (from[1] + (to[1] - from[1]) * share - green) * part;
        blue += (from[2] + (to[2] - from[2]) * share - blue) * part;
        cover += (1 - cover) * part;
      }
      // Skipped pixels stay fully transparent, since the buffer starts out as zeros.
      if (cover < 0.01) continue;
      const at = (y * width + x) * 4;
      // Divided by the cover again, because the picture stores plain colors beside their alpha.
      pixels[at] = byteOf(red / Math.max(cover, 0.01));
      pixels[at + 1] = byteOf(green / Math.max(cover, 0.01));
      pixels[at + 2] = byteOf(blue / Math.max(cover, 0.01));
      pixels[at + 3] = 255 * cover;
    }
  }
  return { width, height, pixels };
}
