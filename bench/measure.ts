// How all measurements are taken: several rounds, of which mostly the middle one counts.

export const ROUNDS = 9;

export const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** For a few milliseconds of work: whatever else the machine does only adds to them, and most to the shorter ones. */
export const quickest = (values: readonly number[]): number => Math.min(...values);

/** Milliseconds. */
export const average = (run: () => void, times: number): number => {
  const start = performance.now();
  for (let i = 0; i < times; i++) run();
  return (performance.now() - start) / times;
};

async function heap(): Promise<number> {
  // The browser brings the figure up to date every 50 ms.
  await new Promise((resolve) => setTimeout(resolve, 60));
  return (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;
}

/** Bytes that are in use and can't be collected. */
export function used(): Promise<number> {
  (globalThis as { gc?: () => void }).gc?.();
  return heap();
}

/** Bytes that one run leaves for the garbage collector; a collection in between makes an outlier. */
export async function garbage(run: () => void): Promise<number> {
  const times = 200;
  const rounds: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const before = await heap();
    for (let i = 0; i < times; i++) run();
    rounds.push(((await heap()) - before) / times);
  }
  return median(rounds);
}
