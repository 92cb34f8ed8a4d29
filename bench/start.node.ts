// Time from calling up the built page to a login screen that takes taps, beside a page that only shows a picture.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright';
import { build, preview } from 'vite';
import { startServers } from '../server/main';
import { browserPath } from '../tools/browser';
import { median } from './measure';
import type { BenchRow } from './row';

const ROUNDS = 7;
const outDir = '.cache/start';
const EMPTY_PAGE = 'bench/emptyPage/index.html';

/** ms until the page sets a mark. */
async function timeTo(mark: string, browser: Browser, url: string, loginPort = 0): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  await page.route('**/config/config.json', async (route) => {
    const settings = await (await route.fetch()).json();
    await route.fulfill({ json: { ...settings, ips: ['localhost'], ports: [loginPort] } });
  });
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction((name) => performance.getEntriesByName(name).length > 0, mark);
  const time = await page.evaluate((name) => performance.getEntriesByName(name)[0]?.startTime ?? 0, mark);
  await page.close();
  return time;
}

export default {
  async run(): Promise<BenchRow[]> {
    // One build for both would share the drawing library in many small files.
    for (const input of ['index.html', EMPTY_PAGE]) {
      await build({
        logLevel: 'error',
        build: { outDir, emptyOutDir: input !== EMPTY_PAGE, rolldownOptions: { input } },
      });
    }
    const servers = await startServers({ port: 0, dataFolder: mkdtempSync(join(tmpdir(), 'players-')) });
    const site = await preview({ preview: { port: 0 }, build: { outDir }, logLevel: 'error' });
    const url = site.resolvedUrls?.local[0] ?? '';
    const browser = await chromium.launch({ executablePath: browserPath() });
    const [ours, bare]: [number[], number[]] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      bare.push(await timeTo('shown', browser, url + EMPTY_PAGE));
      ours.push(await timeTo('login', browser, url, servers.loginPort));
    }
    await browser.close();
    await site.close();
    await servers.stop();
    return [{ label: 'login screen that takes taps', ours: median(ours), bare: median(bare), limit: 2 }];
  },
};
