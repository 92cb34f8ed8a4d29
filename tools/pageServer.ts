// Serves the page for developers and tests, its settings pointed at a login server of their choice.
import { readFileSync } from 'node:fs';
import { createServer, type Plugin, type ViteDevServer } from 'vite';

const SETTINGS = '/resource/config/config.json';

function loginServer(address: string): Plugin {
  return {
    name: 'login-server',
    configureServer(server) {
      server.middlewares.use(SETTINGS, (_request, response) => {
        const [host = '', port = ''] = address.split(/:(?=\d+$)/);
        const settings = JSON.parse(readFileSync(`public${SETTINGS}`, 'utf8')) as object;
        response.setHeader('Content-Type', 'application/json');
        response.end(
          JSON.stringify({ ...settings, ips: [host, `ws://${host}`], ports: [Number(port), Number(port)] }),
        );
      });
    },
  };
}

export async function servePage(
  address: string,
  { port = 0, open = false }: { port?: number; open?: boolean } = {},
): Promise<{ url: string; server: ViteDevServer }> {
  const server = await createServer({
    logLevel: open ? 'info' : 'error',
    // Servers that run side by side would take each other's prepared packages away.
    cacheDir: open ? undefined : `.cache/vite-${process.pid}`,
    server: { port, host: open, hmr: open ? undefined : false, watch: open ? undefined : null },
    plugins: [loginServer(address)],
  });
  await server.listen();
  return { url: server.resolvedUrls?.local[0] ?? '', server };
}
