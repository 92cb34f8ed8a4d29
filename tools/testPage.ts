// The page for tests and tools: built once, as it loads in a fraction of the time then, and served from memory.
import { readFileSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join, resolve } from 'node:path';
import { build } from 'vite';
import { typeOf } from './fileTypes';
import { type Addresses, hasHost, ownFile } from './pageServer';

export interface TestPage {
  readonly url: string;
  /** Where the page finds the servers; who changes it lets the page read its settings anew. */
  readonly addresses: Addresses;
  close(): Promise<void>;
}

/** Without the game: for a page between two tests. */
export const EMPTY_PAGE = 'empty.html';

/** `tools/inGame.ts` lets tests ask the game. */
export async function buildTestPage(): Promise<string> {
  const outDir = `.cache/page-${process.pid}`;
  const input = { index: 'index.html', inGame: 'tools/inGame.ts', hosts: 'tools/hosts/index.ts' };
  await build({
    logLevel: 'error',
    build: {
      outDir,
      copyPublicDir: false,
      minify: false,
      rolldownOptions: { input, output: { entryFileNames: '[name].js' } },
    },
  });
  symlinkSync(resolve('public/resource'), join(outDir, 'resource'));
  writeFileSync(join(outDir, EMPTY_PAGE), '<link rel="icon" href="data:,">');
  return outDir;
}

const INDEX = '/index.html';
const HOST_SCRIPT = '<head><script type="module" src="/hosts.js"></script>';

const isFound = (path: string): boolean => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** Serves a page that `buildTestPage` has made. */
export async function serveTestPage(outDir: string, login = '', web?: number): Promise<TestPage> {
  const addresses = { login, web };
  const files = new Map<string, Buffer>();

  function fileAt(path: string): Buffer | undefined {
    const known = files.get(path);
    if (known || !isFound(join(outDir, path))) return known;
    const file = readFileSync(join(outDir, path));
    files.set(path, file);
    return file;
  }

  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '', 'http://page');
    const path = pathname === '/' ? INDEX : pathname;
    const own = ownFile(request, addresses);
    const file = own ?? fileAt(path);
    if (file === undefined) response.statusCode = 404;
    // A page that is loaded again needn't ask for them again.
    else if (own === undefined) response.setHeader('Cache-Control', 'max-age=3600');
    response.setHeader('Content-Type', typeOf(path));
    response.end(path === INDEX && hasHost(request.url) ? `${file}`.replace('<head>', HOST_SCRIPT) : file);
  });
  await new Promise<void>((ready) => void server.listen(0, 'localhost', ready));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}/`,
    addresses,
    async close() {
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
    },
  };
}
