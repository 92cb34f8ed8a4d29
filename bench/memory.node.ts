// How much the game's pictures take of a phone's memory on a tour through maps and windows. Phones with 2 GB bear some
// 250 MB of them.
import { rmSync } from 'node:fs';
import { startServers } from '../server/main';
import { CMapIndex } from '../src/types/map';
import { GamePage } from '../tools/GamePage';
import { buildTestPage, serveTestPage } from '../tools/testPage';
import type { BenchRow } from './row';

const LIMIT = 220;
const PHONE = { width: 375, height: 667, density: 2, phone: true };
const WINDOWS = ['WorldMapNewWnd', 'HeroMainWnd', 'BagWnd', 'TaskWnd', 'GodBeastMainWnd', 'HeroPubWnd'];

declare global {
  interface Window {
    /** MB of pictures on the graphics card, and unpacked beside it. */
    pictureMemory: () => number;
  }
}

/** Runs in the page, before the game. */
function countPictures(): void {
  const onCard = new Map<WebGLTexture, number>();
  const beside = new Set<ImageBitmap>();
  const bound = new Map<number, WebGLTexture | null>();
  let unit = 0;
  const prototype = WebGL2RenderingContext.prototype as unknown as Record<string, (...args: never[]) => void>;
  const watch = (name: string, tell: (...args: never[]) => void): void => {
    const call = prototype[name] as (...args: never[]) => void;
    prototype[name] = function (...args) {
      tell(...args);
      return call.apply(this, args);
    };
  };
  watch('activeTexture', (number: number) => {
    unit = number;
  });
  watch('bindTexture', (_: number, texture: WebGLTexture | null) => void bound.set(unit, texture));
  watch('deleteTexture', (texture: WebGLTexture) => void onCard.delete(texture));
  watch('texImage2D', (_: number, level: number, __: number, width: number, height: number) => {
    const texture = bound.get(unit);
    if (texture && level === 0) onCard.set(texture, width * height * 4);
  });
  watch('generateMipmap', () => {
    const texture = bound.get(unit);
    if (texture) onCard.set(texture, ((onCard.get(texture) ?? 0) * 4) / 3);
  });
  const decode = window.createImageBitmap;
  window.createImageBitmap = async (...args: unknown[]) => {
    const picture = await (decode as (...args: unknown[]) => Promise<ImageBitmap>)(...args);
    beside.add(picture);
    return picture;
  };
  window.pictureMemory = () => {
    let bytes = 0;
    for (const size of onCard.values()) bytes += size;
    for (const { width, height } of beside) bytes += width * height * 4;
    return bytes / 1e6;
  };
}

export default {
  async run(): Promise<BenchRow[]> {
    const servers = await startServers({ port: 0, dataFolder: null });
    const folder = await buildTestPage();
    const site = await serveTestPage(folder, `localhost:${servers.loginPort}`, servers.httpPort);
    const game = await GamePage.open(site.url, {
      ...PHONE,
      before: async (page) => {
        // What runs this file marks functions with their names.
        await page.addInitScript('window.__name = (named) => named');
        await page.addInitScript(countPictures);
      },
    });
    const rows: BenchRow[] = [];
    const look = async (label: string): Promise<void> => {
      await game.settle();
      const ours = await game.page.evaluate(() => window.pictureMemory());
      rows.push({ label, ours, unit: 'MB', limit: LIMIT });
    };
    await game.enterAs(servers.newPlayer({ rich: true }));
    await look('pictures in the city');
    await game.showMap(CMapIndex.WORLD_MAP);
    await look('then in the world');
    for (const name of WINDOWS) {
      await game.openWindow(name);
      await look(`then in ${name}`);
      await game.closeWindows();
    }
    await game.showMap(CMapIndex.CITY_MAP);
    await look('back in the city');
    await game.close();
    await site.close();
    await servers.stop();
    rmSync(folder, { recursive: true });
    return rows;
  },
};
