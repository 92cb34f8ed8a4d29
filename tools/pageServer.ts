// Serves the page for developers: its settings point at servers of their choice, and "?host=…" puts a
// stand-in host around it.
import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { createServer, type Plugin } from 'vite';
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
const PORTAL_FILES: Readonly<Record<string, string>> = {
  '/resource/config/adapters.json': '{"standIn":{"script":"standIn.js","object":"standInPortal"}}',
  '/resource/adapters/standIn.js': 'h5sdkTmv.loadSdkFinish()',
};

export interface Addresses {
  login: string;
  /** Port of the services beside it. */
  web: number | undefined;
}

export const hasHost = (address = ''): boolean => /[?&]host=/.test(address);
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

/** Files that depend on who asks; the others lie in their folder. */
export function ownFile(request: IncomingMessage, addresses: Addresses): string | undefined {
  const [path] = request.url?.split('?') ?? [];
  return path === SETTINGS ? JSON.stringify(settingsFor(request, addresses)) : PORTAL_FILES[path ?? ''];
}

function surroundings(addresses: Addresses, resources: ResourceBuild): Plugin {
  return {
    name: 'surroundings',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const file = ownFile(request, addresses);
        if (file === undefined) next();
        else response.end(file);
      });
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
