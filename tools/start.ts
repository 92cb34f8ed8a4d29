// Starts what a developer needs: sample resources, the stand-in servers and the page.
// `--server host:port` uses another login server instead of the stand-in one.
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { startServers } from '../server/main';
import { servePage } from './pageServer';

const { values } = parseArgs({ options: { server: { type: 'string' }, port: { type: 'string' } } });

spawnSync('npm', ['run', '--silent', 'content'], { stdio: 'inherit' });

const address = values.server ?? `localhost:${(await startServers()).loginPort}`;
const { url } = await servePage(address, { port: Number(values.port ?? 5173), open: true });
console.log(`\nLogin server: ${address}\nOpen ${url}`);
