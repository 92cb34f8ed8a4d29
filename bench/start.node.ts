// Time from calling up the built page to a login screen that takes taps, beside a page that only shows a picture.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright';
import { build } from 'vite';
import { startServers } from '../server/main';
import { browserPath } from '../tools/browser';
import { median } from './measure';
import type { BenchRow } from './row';
import { serveSite } from './site';

const ROUNDS = 7;
const outDir = '.cache/start';
const EMPTY_PAGE = 'bench/emptyPage/index.html';
const SETTINGS = '/resource/config/config.json';

/** A phone with a middling line: a quarter of this machine's speed, 1.6 Mbit/s, 150 ms away. */
const PHONE = { slower: 4, latency: 150, bytesPerSecond: 200_000 };

async function becomePhone(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: PHONE.slower });
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: PHONE.latency,
    downloadThroughput: PHONE.bytesPerSecond,
    uploadThroughput: PHONE.bytesPerSecond,
  });
}

/** ms until the page sets a mark. */
async function timeTo(mark: string, browser: Browser, url: string, isPhone: boolean): Promise<number> {
  // Each with an empty cache.
  const visit = await browser.newContext({ viewport: { width: 750, height: 1334 } });
  const page = await visit.newPage();
  if (isPhone) await becomePhone(page);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction((name) => performance.getEntriesByName(name).length > 0, mark);
  const time = await page.evaluate((name) => performance.getEntriesByName(name)[0]?.startTime ?? 0, mark);
  await visit.close();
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
    const servers = await startServers({ port: 0, dataFolder: null });
    const settings = JSON.parse(readFileSync(join(outDir, SETTINGS), 'utf8'));
    const own = JSON.stringify({ ...settings, ips: ['localhost'], ports: [servers.loginPort] });
    const site = await serveSite(outDir, { [SETTINGS]: own });
    const browser = await chromium.launch({ executablePath: browserPath() });
    const measure = async (isPhone: boolean) => {
      const [ours, bare]: [number[], number[]] = [[], []];
      for (let round = 0; round < ROUNDS; round++) {
        bare.push(await timeTo('shown', browser, site.url + EMPTY_PAGE, isPhone));
        ours.push(await timeTo('login', browser, `${site.url}index.html`, isPhone));
      }
      return { ours: median(ours), bare: median(bare) };
    };
    const here = await measure(false);
    const phone = await measure(true);
    await browser.close();
    site.close();
    await servers.stop();
    return [
      { label: 'login screen that takes taps', ...here, limit: 2 },
      { label: 'the same on a phone', ...phone, limit: 1.5 },
    ];
  },
};
