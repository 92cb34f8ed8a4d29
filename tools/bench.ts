// Runs the measurements of bench/ in a real browser and prints ours beside the bare library's, from one run.
// Arguments choose some by name: `npm run bench -- text kit`.
import { readdirSync, readFileSync } from 'node:fs';
import { chromium } from 'playwright';
import { createServer, type Plugin } from 'vite';
import type { BenchRow } from '../bench/row';
import { madeTables } from '../content/sets';
import { browserPath, ensureBrowser } from './browser';

/** Measurements that open pages themselves. */
const IN_NODE = '.node';
const chosen = process.argv.slice(2);
/** The other files of the folder help them. */
const isMeasurement = (file: string): boolean =>
  file.endsWith('.ts') && /^export default /m.test(readFileSync(`bench/${file}`, 'utf8'));
const names = readdirSync('bench')
  .filter(isMeasurement)
  .map((file) => file.replace(/\.ts$/, ''))
  .filter((name) => chosen.length === 0 || chosen.includes(name.replace(IN_NODE, '')));

await ensureBrowser();
/** Tables are made from the files of folders, which pages can't read. */
const tables: Plugin = {
  name: 'tables',
  enforce: 'pre',
  load: (id) =>
    id.endsWith('/content/sets.ts')
      ? `export const madeTables = () => JSON.parse(${JSON.stringify(JSON.stringify(madeTables()))});`
      : null,
};
const server = await createServer({ plugins: [tables], server: { port: 0, hmr: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({
  executablePath: browserPath(),
  args: ['--enable-precise-memory-info', '--js-flags=--expose-gc'],
});

let missed = 0;
for (const name of names) {
  const rows = name.endsWith(IN_NODE)
    ? await (await import(`../bench/${name}.ts`)).default.run()
    : await runInPage(name);
  console.log(`\n${name.replace(IN_NODE, '')}`);
  for (const row of rows) missed += printRow(row) ? 0 : 1;
}
await browser.close();
await server.close();
process.exit(missed > 0 ? 1 : 0);

async function runInPage(name: string): Promise<BenchRow[]> {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${server.resolvedUrls?.local[0]}bench.html`);
  const rows: BenchRow[] = await page.evaluate(
    async (path) => (await import(/* @vite-ignore */ path)).default.run(),
    `/bench/${name}.ts`,
  );
  await page.close();
  return rows;
}

/** Prints a row; false when it misses its limit. */
function printRow({ label, ours, bare, unit = 'ms', limit }: BenchRow): boolean {
  const ratio = bare === undefined ? undefined : ours / bare;
  const measured = ratio ?? ours;
  const good = limit === undefined || measured <= limit;
  const figures = [`${ours.toFixed(3)} ${unit}`];
  if (bare !== undefined) figures.push(`bare ${bare.toFixed(3)} ${unit}`, `ratio ${measured.toFixed(2)}`);
  if (limit !== undefined) figures.push(`${good ? 'within' : 'MISSES'} ${limit}`);
  console.log(`  ${label}: ${figures.join(', ')}`);
  return good;
}
