// The page: `npm start` serves it, `npm run build` makes a folder of static files of it.
import { readFileSync } from 'node:fs';
import { defineConfig } from 'vite';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8')) as {
  version: string;
};

export default defineConfig({
  base: './',
  define: { CLIENT_VERSION: JSON.stringify(version) },
  // Found before the page asks for them: a late find reloads it.
  optimizeDeps: { include: ['pixi.js', 'fflate', '@noble/ciphers/aes.js'] },
  build: { target: 'es2022', chunkSizeWarningLimit: 1500 },
});
