// Starts what a developer needs: sample resources, the stand-in servers and the page.
// `--server host:port` uses another login server instead of the stand-in one.
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { startServers } from '../server/main';

const { values } = parseArgs({ options: { server: { type: 'string' }, port: { type: 'string' } } });

spawnSync('npm', ['run', '--silent', 'content'], { stdio: 'inherit' });

const loginServer = values.server ?? `localhost:${(await startServers()).loginPort}`;
const page = await createServer({
  server: { port: Number(values.port ?? 5173), host: true },
  define: { LOGIN_SERVER: JSON.stringify(loginServer) },
});
await page.listen();
console.log(`\nLogin server: ${loginServer}\nOpen ${page.resolvedUrls?.local[0]}`);
