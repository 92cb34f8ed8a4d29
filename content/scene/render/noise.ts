// Roughness for materials and ground: smooth noise that never changes.

const SIZE = 256;
const values = new Float32Array(SIZE * SIZE);
let seed = 20_011;
for (let i = 0; i < values.length; i++) {
  seed = (seed * 48_271) % 2_147_483_647;
  values[i] = seed / 2_147_483_647;
}

/** Any number between 0 and 1 for a whole pair, always the same. */
export const random = (x: number, y: number): number => values[((y & 255) << 8) | (x & 255)] as number;

/** Between 0 and 1, with hills as wide as the unit. */
export function noise(x: number, y: number): number {
  const [column, row] = [Math.floor(x), Math.floor(y)];
  let [u, v] = [x - column, y - row];
  u = u * u * (3 - 2 * u);
  v = v * v * (3 - 2 * v);
  const top = random(column, row) * (1 - u) + random(column + 1, row) * u;
  const bottom = random(column, row + 1) * (1 - u) + random(column + 1, row + 1) * u;
  return top * (1 - v) + bottom * v;
}

/** Several layers of it, each half as wide and half as high. */
export function rough(x: number, y: number, layers = 4): number {
  let [sum, height, total] = [0, 1, 0];
  for (let i = 0; i < layers; i++) {
    sum += noise(x, y) * height;
    total += height;
    height /= 2;
    x = x * 2.03 + 17.3;
    y = y * 2.03 + 31.7;
  }
  return sum / total;
}
