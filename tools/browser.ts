// Finds the browser that tests, screenshots and benchmarks run in, and gets one where there is none.
import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser named by BROWSER_PATH, else the first one on PATH, else none: the driver then uses its own. */
export function browserPath(): string | undefined {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    const found = NAMES.map((name) => join(folder, name)).find(isExecutable);
    if (found) return found;
  }
  return undefined;
}

/** Installs a browser if there is none; ends the program with one line of advice if that fails. */
export async function ensureBrowser(): Promise<void> {
  if (browserPath()) return;
  const { chromium } = await import('playwright');
  if (isExecutable(chromium.executablePath())) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && run('apt-get', 'update') && run('apt-get', 'install', '-y', 'chromium')) return;
  if (run('npx', 'playwright', 'install', 'chromium')) return;
  console.error('No browser found: install Chromium, or name one in BROWSER_PATH.');
  process.exit(1);
}

function run(command: string, ...args: string[]): boolean {
  return spawnSync(command, args, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
}

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
