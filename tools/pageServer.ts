// Serves the page for developers and tests: its settings point at servers of their choice, and "?host=…" puts a
// stand-in host around it.
import { readFileSync, symlinkSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join, resolve } from 'node:path';
import { build, type Connect, createServer, type Plugin, preview } from 'vite';
import type { ResourceBuild } from '../content/build/ResourceBuild';
import type { ClientConfig } from '../src/core/config/GameConfig';
import { madeFiles } from './madeFiles';

const SETTINGS = '/resource/config/config.json';

/** Builds for hosts log in through them. */
const HOST_SETTINGS: Partial<ClientConfig> = {
  use_sdk: true,
  wxGameType: 2,
  touTiaoGameType: 1,
  allowHttpUpdates: true,
};

/** Of the stand-in portal, whose adapter is there already. */
const PORTAL_FILES = {
  '/resource/config/adapters.json': '{"standIn":{"script":"standIn.js","object":"standInPortal"}}',
  '/resource/adapters/standIn.js': 'h5sdkTmv.loadSdkFinish()',
};

interface Addresses {
  login: string;
  /** Port of the services beside it. */
  web: number | undefined;
}

const hasHost = (address = ''): boolean => /[?&]host=/.test(address);
/** The build for the time before the game opens. */
const isReservation = (address = ''): boolean => /[?&]reservation\b/.test(address);

function settingsFor(request: IncomingMessage, { login, web }: Addresses): Partial<ClientConfig> {
  const settings = JSON.parse(readFileSync(`public${SETTINGS}`, 'utf8')) as ClientConfig;
  const [host = '', port = ''] = login.split(/:(?=\d+$)/);
  const reservation = `http://${host}:${web}/prlk_pay/WXAppointTest`;
  const services = web && {
    payUrl: `//${host}:${web}/prlk_pay/SDK`,
    httpUrl: reservation,
    httpsUrl: reservation,
  };
  return {
    ...settings,
    ...services,
    ips: [host, host],
    ports: [Number(port), Number(port)],
    ...(hasHost(request.headers.referer) && HOST_SETTINGS),
    yuyue: isReservation(request.headers.referer),
  };
}

function answer(middlewares: Connect.Server, addresses: Addresses): void {
  middlewares.use(SETTINGS, (request, response) => {
    response.setHeader('Content-Type', 'application/json');
    response.end(JSON.stringify(settingsFor(request, addresses)));
  });
  for (const [path, content] of Object.entries(PORTAL_FILES)) {
    middlewares.use(path, (_, response) => void response.end(content));
  }
}

function surroundings(addresses: Addresses, resources: ResourceBuild): Plugin {
  return {
    name: 'surroundings',
    configureServer({ middlewares }) {
      answer(middlewares, addresses);
      middlewares.use('/resource', madeFiles(resources));
    },
    transformIndexHtml: (_, { originalUrl }) =>
      hasHost(originalUrl)
        ? [
            {
              tag: 'script',
              attrs: { type: 'module', src: '/tools/hosts/index.ts' },
              injectTo: 'head-prepend',
            },
          ]
        : [],
  };
}

/** Compiled before the page asks for them. */
const ENTRIES = ['/src/boot/h5sdkTmv.ts', '/src/game.ts', '/src/city.ts'];

/** The page for developers. `login`: address of the login server; `web`: port of the HTTP services beside it. */
export async function servePage(
  resources: ResourceBuild,
  login: string,
  port: number,
  web?: number,
): Promise<string> {
  const server = await createServer({
    server: { port, host: true, watch: { ignored: ['**/public/resource/**', '**/.cache/**'] } },
    // Nobody has to look for libraries in code that isn't made yet: the project names them.
    optimizeDeps: { noDiscovery: true },
    plugins: [surroundings({ login, web }, resources)],
  });
  await server.listen();
  await resources.begin();
  for (const entry of ENTRIES) void server.warmupRequest(entry);
  return server.resolvedUrls?.local[0] ?? '';
}

export interface TestPage {
  readonly url: string;
  /** Where the page finds the servers; who changes it lets the page read its settings anew. */
  readonly addresses: Addresses;
  close(): Promise<void>;
}

/** Builds the page for tests: it loads in a fraction of the time. `tools/inGame.ts` lets tests ask the game. */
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
  return outDir;
}

/** Serves a page that `buildTestPage` has made. */
export async function serveTestPage(outDir: string, login = '', web?: number): Promise<TestPage> {
  const addresses = { login, web };
  const page = readFileSync(join(outDir, 'index.html'), 'utf8');
  const pageInHost = page.replace('<head>', '<head><script type="module" src="/hosts.js"></script>');
  const server = await preview({
    // The page is built: all that its settings could bring is time to read them.
    configFile: false,
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
    plugins: [
      {
        name: 'surroundings',
        configurePreviewServer({ middlewares }) {
          answer(middlewares, addresses);
          middlewares.use((request, response, next) => {
            // Between two programs of one machine, to pack files takes longer than to send them.
            delete request.headers['accept-encoding'];
            if (!hasHost(request.url)) return next();
            response.setHeader('Content-Type', 'text/html');
            response.end(pageInHost);
          });
        },
      },
    ],
  });
  return {
    url: server.resolvedUrls?.local[0] ?? '',
    addresses,
    close: () => server.close(),
  };
}
