// Serves the page for developers and tests: its settings point at servers of their choice, and "?host=…" puts a
// stand-in host around it.
import { readFileSync, rmSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { createServer, type Plugin, type ViteDevServer } from 'vite';
import type { ClientConfig } from '../src/core/config/GameConfig';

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

function settingsFor(request: IncomingMessage, { login, web }: Addresses): Partial<ClientConfig> {
  const settings = JSON.parse(readFileSync(`public${SETTINGS}`, 'utf8')) as ClientConfig;
  const [host = '', port = ''] = login.split(/:(?=\d+$)/);
  const services = web && {
    payUrl: `//${host}:${web}/prlk_pay/SDK`,
    httpUrl: `http://${host}:${web}/prlk_pay/WXAppointTest`,
  };
  return {
    ...settings,
    ...services,
    ips: [host, host],
    ports: [Number(port), Number(port)],
    ...(hasHost(request.headers.referer) && HOST_SETTINGS),
  };
}

function surroundings(addresses: Addresses): Plugin {
  return {
    name: 'surroundings',
    configureServer({ middlewares }) {
      middlewares.use(SETTINGS, (request, response) => {
        response.setHeader('Content-Type', 'application/json');
        response.end(JSON.stringify(settingsFor(request, addresses)));
      });
      for (const [path, content] of Object.entries(PORTAL_FILES)) {
        middlewares.use(path, (_, response) => void response.end(content));
      }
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

/** `login`: address of the login server; `web`: port of the HTTP services beside it. */
export async function servePage(
  login: string,
  { port = 0, open = false, web }: { port?: number; open?: boolean; web?: number } = {},
): Promise<{ url: string; server: ViteDevServer }> {
  // Servers that run side by side would take each other's prepared packages away.
  const cacheDir = open ? undefined : `.cache/vite-${process.pid}`;
  const server = await createServer({
    logLevel: open ? 'info' : 'error',
    cacheDir,
    server: { port, host: open, hmr: open ? undefined : false, watch: open ? undefined : null },
    plugins: [surroundings({ login, web })],
  });
  await server.listen();
  if (cacheDir) server.httpServer?.once('close', () => rmSync(cacheDir, { recursive: true, force: true }));
  return { url: server.resolvedUrls?.local[0] ?? '', server };
}
