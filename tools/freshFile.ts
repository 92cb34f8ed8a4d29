// Runs before each file of tests. They share a thread, but each has the game's modules to itself: nothing of the file
// before is left.
import { afterAll, vi } from 'vitest';

vi.resetModules();
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
