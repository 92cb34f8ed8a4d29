// The same "random" numbers at every build.
export function dice(seed: number): (from?: number, to?: number) => number {
  // The seed must not be 0 or another multiple of 2147483647: state would stay 0 and the draws
  // would keep returning from.
  let state = seed;
  return (from = 0, to = 1) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}

export const times = (count: number, draw: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
