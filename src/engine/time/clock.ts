// Milliseconds since the start, untouched by battle speed or pause. Tests and tools can let it jump.

const start = performance.now();
let jumped = 0;
let stopped: number | null = null;

export function now(): number {
  return (stopped ?? performance.now() - start) + jumped;
}

export function advance(ms: number): void {
  jumped += ms;
}

/** For tests: from here on time passes only by steps, which add up exactly from a whole number. */
export function stopClock(): void {
  stopped = Math.round(now() - jumped);
}

/** For tests: it passes by itself again. */
export function startClock(): void {
  stopped = null;
}
