// Tells in one line how far the pictures are.
import type { ResourceBuild } from './ResourceBuild';

/** ms; what isn't a terminal keeps every line. */
const EVERY = process.stdout.isTTY ? 1000 : 20_000;

/** Until all is there. Who has nothing to wait for reads nothing. */
export async function showProgress(build: ResourceBuild): Promise<void> {
  let isTold = false;
  const timer = setInterval(() => {
    const line = `Pictures and sounds: ${build.made} of ${build.count}`;
    process.stdout.write(process.stdout.isTTY ? `\r${line}` : `${line}\n`);
    isTold = true;
  }, EVERY);
  try {
    await build.finish();
    if (isTold) console.log('\nAll pictures and sounds are there.');
  } finally {
    clearInterval(timer);
  }
}
