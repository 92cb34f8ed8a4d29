// Starts what a developer needs: sample resources, the stand-in servers and the page.
// `--server host:port` uses another login server instead of the stand-in one. With "?host=chat" in the address the
// page runs in a stand-in host: see tools/hosts/.
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { ON_PAGE } from '../content/build/firstPictures';
import { showProgress } from '../content/build/progress';
import { ResourceBuild } from '../content/build/ResourceBuild';
import { Workshop } from '../content/build/Workshop';

const { values } = parseArgs({ options: { server: { type: 'string' }, port: { type: 'string' } } });

// A core is left for the page and its player.
const workshop = new Workshop(Math.max(1, availableParallelism() - 1), true);
const resources = new ResourceBuild(workshop, (error) => console.error(error.message));
resources.begin().catch(giveUp);
// Loaded while the resources' processes are at work.
const { startServers } = await import('../server/main');
const { servePage } = await import('./pageServer');
const servers = values.server ? null : await startServers().catch(explain);
const address = values.server ?? `localhost:${servers?.loginPort}`;
const [url] = await Promise.all([
  servePage(resources, address, Number(values.port ?? 5173), servers?.httpPort),
  ...ON_PAGE.map((stem) => resources.find(`${stem}.webp`).catch(() => {})),
]);
console.log(`\nLogin server: ${address}\nOpen ${url}`);
// The terminal knows already what went wrong.
await showProgress(resources).catch(() => {});

function giveUp(error: Error): never {
  console.error(error.message);
  process.exit(1);
}

function explain(error: NodeJS.ErrnoException & { port?: number }): never {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${error.port} is taken: does another "npm start" run?`);
  process.exit(1);
}
