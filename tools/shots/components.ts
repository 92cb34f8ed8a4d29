// Pictures of bare components, filled with samples by the preview.
import { chromium, type Page } from 'playwright';
import { createServer } from 'vite';
import { browserPath } from '../browser';
import { ARABIC, type Preview, toQuery } from '../preview/request';
import { settling } from '../settled';
import { askForFonts, drawWide } from './letters';

/** ms. The first page compiles everything, and the machine may have other work. */
const PATIENCE = 300_000;

interface Options extends Pick<Preview, 'pages' | 'rightToLeft' | 'empty'> {
  languages: number[];
  width: number;
  height: number;
  fileOf(name: string, language: number, rightToLeft: boolean): string;
}

export async function shootComponents(names: string[], options: Options): Promise<void> {
  const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
  await server.listen();
  const browser = await chromium.launch({ executablePath: browserPath() });
  const page = await browser.newPage({ viewport: { width: options.width, height: options.height } });
  page.setDefaultTimeout(PATIENCE);
  await drawWide(page);
  const settle = settling(page);
  page.on('pageerror', (error) => console.error(error));
  page.on('response', (answer) => {
    if (answer.status() >= 400) console.error(answer.status(), answer.url());
  });
  const address = `${server.resolvedUrls?.local[0]}preview.html`;
  for (const language of options.languages) {
    await askForFonts(page, language);
    let isOpen = false;
    for (const name of names) {
      const [packageName, board = ''] = name.split('/');
      const isBoard = packageName === 'Gallery';
      if (isOpen && isBoard) await page.evaluate((next) => window.showBoard(next), board);
      else await open(page, address, name, language, options);
      isOpen = isBoard;
      await shoot(page, settle, name, language, options);
    }
  }
  await browser.close();
  await server.close();
}

async function open(
  page: Page,
  address: string,
  name: string,
  language: number,
  { pages, empty, ...options }: Options,
): Promise<void> {
  const rightToLeft = options.rightToLeft || language === ARABIC;
  await page.goto(`${address}?${toQuery({ name, language, rightToLeft, pages, empty })}&bare`);
  await page.waitForFunction(() => window.previewArea !== undefined);
}

async function shoot(
  page: Page,
  settle: () => Promise<void>,
  name: string,
  language: number,
  options: Options,
): Promise<void> {
  await settle();
  const clip = await page.evaluate(() => window.previewArea);
  const path = options.fileOf(name, language, options.rightToLeft || language === ARABIC);
  if (clip) await page.screenshot({ path, clip });
  else process.exitCode = 1;
  console.log(clip ? path : `There is no ${name}.`);
}
