// The test runner leaves the pages of its tests open: what moves there would take a core from the tests that follow.
import { afterAll } from 'vitest';

afterAll(() => {
  window.requestAnimationFrame = () => 0;
});
