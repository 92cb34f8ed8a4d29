// Waits until a page has what it shows: no file is on its way any more, and movements have ended.
import type { Page } from 'playwright';

/** Looks without a new file after which the screen counts as settled. */
const QUIET = 6;

/** `pause`: between two looks. To be called before the page opens; the answer waits. */
export function settling(page: Page, pause = () => page.waitForTimeout(100)): () => Promise<void> {
  let loading = 0;
  page.on('request', () => loading++);
  page.on('requestfinished', () => loading--);
  page.on('requestfailed', () => loading--);
  return async () => {
    // Frames ask for pictures, and a busy machine draws few.
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(drawn)));
    for (let quiet = 0; quiet < QUIET; quiet++) {
      await pause();
      if (loading > 0) quiet = 0;
    }
  };
}
