// The page: `npm start` serves it, `npm run build` makes a folder of static files of it.
import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';
import { lateWindows } from './tools/lateWindows.ts';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8')) as {
  version: string;
};

/** The page asks for the game's script before all else: everything waits for it. */
const askForGameFirst: Plugin = {
  name: 'ask-for-game-first',
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) =>
      Object.values(bundle)
        .filter((file) => file.type === 'chunk' && file.facadeModuleId?.endsWith('/src/game.ts'))
        .map(({ fileName }) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
          injectTo: 'head-prepend',
        })),
  },
};

export default defineConfig({
  plugins: [askForGameFirst, lateWindows],
  base: './',
  define: { CLIENT_VERSION: JSON.stringify(version) },
  // Found before the page asks for them: a late find reloads it.
  optimizeDeps: { include: ['pixi.js', 'fflate', '@noble/ciphers/aes.js'] },
  build: { target: 'es2022', chunkSizeWarningLimit: 1500 },
});
