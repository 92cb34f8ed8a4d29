// Tells in one line how far the pictures are.
import type { ResourceBuild } from './ResourceBuild';

/** ms */
const EVERY = 1000;

/** Until all is there. Says nothing where nothing is left to do. */
export async function showProgress(build: ResourceBuild): Promise<void> {
  const { stdout } = process;
  const tell = (): void => {
    stdout.write(
      `${stdout.isTTY ? '\r' : ''}Pictures and sounds: ${build.made} of ${build.count}${stdout.isTTY ? '' : '\n'}`,
    );
  };
  const timer = setInterval(tell, stdout.isTTY ? EVERY : 20 * EVERY);
  try {
    await build.finish();
  } finally {
    clearInterval(timer);
  }
}
