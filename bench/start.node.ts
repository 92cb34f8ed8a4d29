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

/** ms until the page sets the mark "shown". The game doesn't: its login takes taps from the open connection on. */
async function timeToShow(browser: Browser, url: string, loginPort = 0): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  await page.addInitScript(() => {
    globalThis.WebSocket = class extends WebSocket {
      constructor(address: string | URL, protocols?: string | string[]) {
        super(address, protocols);
        this.addEventListener('open', () => performance.mark('shown'));
      }
    };
  });
  await page.route('**/config/config.json', async (route) => {
    const settings = await (await route.fetch()).json();
    await route.fulfill({ json: { ...settings, ips: ['localhost'], ports: [loginPort] } });
  });
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  const time = await page.evaluate(() => performance.getEntriesByName('shown')[0]?.startTime ?? 0);
  await page.close();
  return time;
}

export default {
  async run(): Promise<BenchRow[]> {
    await build({
      logLevel: 'error',
      build: { outDir, rolldownOptions: { input: ['index.html', 'bench/emptyPage/index.html'] } },
    });
    const servers = await startServers({ port: 0, dataFolder: mkdtempSync(join(tmpdir(), 'players-')) });
    const site = await preview({ preview: { port: 0 }, build: { outDir }, logLevel: 'error' });
    const url = site.resolvedUrls?.local[0] ?? '';
    const browser = await chromium.launch({ executablePath: browserPath() });
    const [ours, bare]: [number[], number[]] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      bare.push(await timeToShow(browser, `${url}bench/emptyPage/index.html`));
      ours.push(await timeToShow(browser, url, servers.loginPort));
    }
    await browser.close();
    await site.close();
    await servers.stop();
    return [{ label: 'login screen that takes taps', ours: median(ours), bare: median(bare), limit: 2 }];
  },
};
