// Slots for items, heroes and rulers, in the colour of their quality.
import type { Picture, Pictures } from '../Picture';
import {
  brackets,
  corners,
  definitions,
  glow,
  type Material,
  RAMPS,
  rim,
  round,
  SHADOW,
  solid,
} from '../paint';
import { frame } from './frames';

/** By quality: none, white, green, blue, purple, orange, red. */
const QUALITIES: Material[] = ['stone', 'white', 'green', 'blue', 'purple', 'orange', 'red'];

function slot(material: Material, size = 104): Picture {
  const [light, middle, dark, deep] = RAMPS[material];
  const ground = glow(
    [
      [0, light],
      [0.3, middle],
      [0.75, dark],
      [1, deep],
    ],
    { y: 0.6, r: 0.78 },
  );
  const shape = round(size, size, 11);
  const svg = [
    definitions(ground),
    `${solid(shape, SHADOW + 4)} fill="${ground[1]}"/>`,
    `${solid(shape, SHADOW + 9)} fill="none" stroke="${light}" stroke-opacity="0.45" stroke-width="1.200"/>`,
    rim(shape, { metal: material === 'stone' ? 'bronze' : material, rim: 4.5 }),
  ].join('');
  return frame(size, size, svg, 22);
}

const head = (size: number): string =>
  rim(round(size, size, 6), { rim: 6 }) + brackets(corners(size, size, 34, 1.5));

export const slots: Pictures = {
  ...Object.fromEntries(QUALITIES.map((material, i) => [`quality${i}`, slot(material)])),
  head: frame(112, 112, head(112), 40),
};
