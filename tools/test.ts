// Runs the tests: makes the sample resources and finds a browser first. Arguments go to the test runner.
import { spawnSync } from 'node:child_process';
import { ensureBrowser } from './browser';

function run(command: string, args: string[]): void {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

await ensureBrowser();
await import('../content/build');
run('node', ['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)]);
