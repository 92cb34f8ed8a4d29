// Places for processes that draw and paint: as many as the machine has cores, fewer when its memory is short. All
// clones share them.
import { closeSync, mkdirSync, openSync, readFileSync, rmSync, statSync, writeSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { USER_CACHE } from '../pack/results';

const FOLDER = join(USER_CACHE, 'places');
/** Bytes that one process may need. */
const NEED = 600 * 2 ** 20;
/** ms; nobody works longer. */
const LONGEST = 15 * 60_000;
/** ms */
const BETWEEN_LOOKS = 100;

/** Waits for a place and does the work there. */
export async function inPlace<T>(work: () => Promise<T>): Promise<T> {
  mkdirSync(FOLDER, { recursive: true });
  let place = freePlace();
  while (!place) {
    await pause(BETWEEN_LOOKS);
    place = freePlace();
  }
  try {
    return await work();
  } finally {
    rmSync(place, { force: true });
  }
}

/** One is there even when memory is short: the work must end some time. */
function freePlace(): string | undefined {
  const count = Math.min(availableParallelism(), Math.max(1, Math.floor(process.availableMemory() / NEED)));
  for (let i = 0; i < count; i++) {
    const place = join(FOLDER, String(i));
    if (isLeft(place)) rmSync(place, { force: true });
    if (take(place)) return place;
  }
  return undefined;
}

function take(place: string): boolean {
  try {
    const file = openSync(place, 'wx');
    writeSync(file, String(process.pid));
    closeSync(file);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
    throw error;
  }
}

/** Whoever took it was ended before he could give it back. */
function isLeft(place: string): boolean {
  const taken = statSync(place, { throwIfNoEntry: false });
  if (!taken) return false;
  if (Date.now() - taken.mtimeMs > LONGEST) return true;
  try {
    const owner = Number(readFileSync(place, 'utf8'));
    if (owner) process.kill(owner, 0);
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ESRCH';
  }
}
