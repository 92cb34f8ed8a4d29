// Writes a picture of a component to .shots/:
//   npm run shot -- HudRes/HudNewWnd [--page Type=2] [--lang 2] [--rtl] [--empty] [--tall]
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { browserPath, ensureBrowser } from './browser';
import { ARABIC, toQuery } from './preview/request';

const FOLDER = '.shots';

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    page: { type: 'string', multiple: true, default: [] },
    lang: { type: 'string', default: '2' },
    rtl: { type: 'boolean', default: false },
    empty: { type: 'boolean', default: false },
    /** As on the longest phones. */
    tall: { type: 'boolean', default: false },
  },
});
const pages = Object.fromEntries(
  values.page.map((page) => page.split('=')).map(([name, index]) => [name, Number(index)]),
);
const language = Number(values.lang);
const rightToLeft = values.rtl || language === ARABIC;

ensureBrowser();
mkdirSync(FOLDER, { recursive: true });
const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: browserPath() });
for (const name of names) await shoot(name);
await browser.close();
await server.close();

async function shoot(name: string): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 750, height: values.tall ? 1624 : 1334 } });
  page.on('pageerror', (error) => console.error(error));
  page.on('response', (answer) => {
    if (answer.status() >= 400) console.error(answer.status(), answer.url());
  });
  const query = toQuery({ name, language, rightToLeft, pages, empty: values.empty });
  await page.goto(`${server.resolvedUrls?.local[0]}preview.html?${query}&bare`);
  await page.waitForFunction(() => window.previewArea !== undefined, undefined, { timeout: 15_000 });
  const clip = await page.evaluate(() => window.previewArea);
  const path = `${FOLDER}/${name.replace('/', '-')}${rightToLeft ? '-rtl' : ''}.png`;
  if (clip) await page.screenshot({ path, clip });
  else process.exitCode = 1;
  await page.close();
  console.log(clip ? path : `There is no ${name}.`);
}
