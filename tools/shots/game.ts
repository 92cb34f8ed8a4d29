// Pictures of the running game: a player whose data is hard to show enters once for each language and opens windows.
import { rmSync } from 'node:fs';
import { startServers } from '../../server/main';
import { CMapIndex } from '../../src/types/map';
import { GamePage } from '../GamePage';
import { buildTestPage, serveTestPage } from '../testPage';
import { cutTexts } from './cutTexts';
import { askForFonts, drawWide } from './letters';

/** What comes before the maps. */
const LOGIN = 'login';

const SCENES: { readonly [name: string]: CMapIndex } = {
  city: CMapIndex.CITY_MAP,
  world: CMapIndex.WORLD_MAP,
};

interface Options {
  windows: string[];
  scenes: string[];
  /** "Window/button", in this order, before the picture. */
  taps: string[];
  /** What the windows are opened with, instead of samples. */
  args: unknown[] | null;
  languages: number[];
  width: number;
  height: number;
  fileOf(name: string, language: number): string;
}

export async function shootGame(options: Options): Promise<void> {
  const servers = await startServers({ port: 0, dataFolder: null });
  const folder = await buildTestPage();
  const site = await serveTestPage(folder, `localhost:${servers.loginPort}`, servers.httpPort);
  for (const language of options.languages) {
    const { width, height } = options;
    const screen = { width, height, phone: true, draws: false, before: drawWide };
    const game = await GamePage.open(site.url, { language: `${language}`, ...screen });
    await askForFonts(game.page, language);
    try {
      if (options.scenes.includes(LOGIN)) await shootLogin(game, options.fileOf(LOGIN, language));
      await game.enterAs(servers.newPlayer({ rich: true }));
      await shootAll(game, language, options);
    } catch (error) {
      await fail(game, options.fileOf('fault', language), error);
    }
    for (const error of new Set(game.errors)) console.error(error);
    await game.close();
  }
  await site.close();
  await servers.stop();
  rmSync(folder, { recursive: true });
}

async function shootLogin(game: GamePage, path: string): Promise<void> {
  await game.see('LoginWindow', 'btnLogin');
  await game.settle();
  await game.picture(path);
  console.log(path);
}

async function shootAll(game: GamePage, language: number, options: Options): Promise<void> {
  const shoot = async (name: string): Promise<void> => {
    await game.settle();
    for (const tap of options.taps) {
      const [window = '', ...button] = tap.split('/');
      await game.tap(window, button.join('/'));
      await game.settle();
    }
    const path = options.fileOf(name, language);
    await game.picture(path);
    console.log(path);
    for (const text of await cutTexts(game)) console.log(`  cut short: ${text}`);
  };
  for (const scene of options.scenes.filter((name) => name !== LOGIN)) {
    await game.closeWindows();
    await game.showMap(SCENES[scene] ?? CMapIndex.CITY_MAP);
    await shoot(scene);
  }
  for (const name of options.windows) {
    await game.closeWindows();
    const [, window = '', own] = /^([^[]*)(.*)/.exec(name) ?? [];
    const file = name.replace(/[^\w-]+/g, '.');
    try {
      if (isOnWorld(window)) await showWorld(game);
      const args = own ? (JSON.parse(own) as unknown[]) : options.args;
      await (args ? game.openWindow(window, ...args) : game.openSample(window));
      await shoot(file);
    } catch (error) {
      await fail(game, options.fileOf(`fault-${file}`, language), error);
    }
  }
}

/** They tell about what stands around the player. */
export const isOnWorld = (window: string): boolean => /^(World|EmperorOfficialWnd)/.test(window);

async function showWorld(game: GamePage): Promise<void> {
  const isThere = await game.ask(({ CMapData }, world) => CMapData.it().currentMap === world, SCENES.world);
  if (isThere) return;
  await game.showMap(CMapIndex.WORLD_MAP);
  await game.settle();
}

/** What the player saw when it went no further. The next windows may still work. */
async function fail(game: GamePage, path: string, error: unknown): Promise<void> {
  process.exitCode = 1;
  await game.picture(path);
  console.error(`${error}\nSee ${path}`);
}
