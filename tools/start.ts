// Starts what a developer needs: sample resources, the stand-in servers and the page.
// `--server host:port` uses another login server instead of the stand-in one. With "?host=chat" in the address the
// page runs in a stand-in host: see tools/hosts/.
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { startServers } from '../server/main';
import { servePage } from './pageServer';

const { values } = parseArgs({ options: { server: { type: 'string' }, port: { type: 'string' } } });

spawnSync('npm', ['run', '--silent', 'content'], { stdio: 'inherit' });

const servers = values.server ? null : await startServers().catch(explain);
const address = values.server ?? `localhost:${servers?.loginPort}`;
const url = await servePage(address, Number(values.port ?? 5173), servers?.httpPort);
console.log(`\nLogin server: ${address}\nOpen ${url}`);

function explain(error: NodeJS.ErrnoException & { port?: number }): never {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${error.port} is taken: does another "npm start" run?`);
  process.exit(1);
}
