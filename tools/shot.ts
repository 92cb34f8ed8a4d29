// Writes pictures to .shots/, one for each name and language.
//   npm run shot -- MailMainWnd BagWnd --lang 2 --lang 4      windows in the running game, with data that is hard to show
//     [--args '[3]'] [--tap MailMainWnd/btnWrite]             what a window is opened with, if not with a sample of
//                                                             tools/shots/samples.ts; what is tapped before
//   npm run shot -- 'BagWnd[2]' 'BagWnd[3]'                   the same for each window
//   npm run shot -- --scene world                             the city or the world without windows
//   npm run shot -- HudRes/HudNewWnd [--page Type=2] [--rtl] [--empty]     bare components
// `--tall` shows them as on the longest phones, `--wide` as on tablets. `--scene login` is the first screen.
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { ensureBrowser } from './browser';
import { ARABIC } from './preview/request';
import { shootComponents } from './shots/components';
import { shootGame } from './shots/game';

const FOLDER = '.shots';

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    lang: { type: 'string', multiple: true, default: ['2'] },
    tall: { type: 'boolean', default: false },
    wide: { type: 'boolean', default: false },
    args: { type: 'string' },
    tap: { type: 'string', multiple: true, default: [] },
    scene: { type: 'string', multiple: true, default: [] },
    page: { type: 'string', multiple: true, default: [] },
    rtl: { type: 'boolean', default: false },
    empty: { type: 'boolean', default: false },
  },
});

/** A tablet of 768 × 1024 has room for as much of the game beside each other. */
const width = values.wide ? 1000 : 750;
const height = values.tall ? 1624 : 1334;
const languages = values.lang.map(Number);
const components = names.filter((name) => name.includes('/'));
const windows = names.filter((name) => !name.includes('/'));

/** Where the picture of something goes. */
function fileOf(name: string, language: number, rightToLeft = language === ARABIC): string {
  const others = languages.length > 1 && !rightToLeft ? `-${language}` : '';
  return `${FOLDER}/${name.replace('/', '-')}${others}${rightToLeft ? '-rtl' : ''}.png`;
}

await ensureBrowser();
mkdirSync(FOLDER, { recursive: true });
if (components.length > 0) {
  const pages = Object.fromEntries(
    values.page.map((page) => page.split('=')).map(([name, index]) => [name, Number(index)]),
  );
  const { rtl, empty } = values;
  await shootComponents(components, { languages, width, height, pages, rightToLeft: rtl, empty, fileOf });
}
if (windows.length + values.scene.length > 0) {
  const { scene: scenes, tap: taps } = values;
  const args = values.args ? JSON.parse(values.args) : null;
  await shootGame({ windows, scenes, taps, args, languages, width, height, fileOf });
}
