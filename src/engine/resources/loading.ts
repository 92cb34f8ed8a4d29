// Loads files, a few at a time. One that fails is tried again a little later, while others go on.
import { now } from '../time/clock';
import { delay } from '../time/schedule';
import type { Resource } from './catalogue';
import type { ResourceType } from './formats';
import { loaders } from './loaders';
import { NoSuchFile } from './readFile';

const MAX_PARALLEL = 6;
const MAX_RETRIES = 5;
/** ms before the first retry; each later pause is twice as long. */
const PAUSE = 100;
/** ms without a file on its way, after which the line counts as free. */
const QUIET = 500;

let running = 0;
let lastBusy = Number.NEGATIVE_INFINITY;
const queue: (() => void)[] = [];
const patient: (() => void)[] = [];

async function takeTurn(): Promise<void> {
  if (running < MAX_PARALLEL) running++;
  else await new Promise<void>((resolve) => queue.push(resolve));
}

/** The next in line takes the place over. */
function endTurn(): void {
  const next = queue.shift();
  if (next) next();
  else {
    running--;
    lastBusy = now();
  }
}

/** Runs at once when no file is on its way, else when all have come; who has asked first comes first. */
export function whenLineIsFree(run: () => void): void {
  patient.push(run);
  if (patient.length === 1) serveThePatient();
}

function serveThePatient(): void {
  if (running === 0 && now() - lastBusy >= QUIET) patient.shift()?.();
  if (patient.length > 0) delay(QUIET, serveThePatient);
}

/** Null when the file can't be had. */
export async function loadFile(type: ResourceType, url: string, load = loaders[type]): Promise<unknown> {
  for (let retry = 0; ; retry++) {
    await takeTurn();
    try {
      return await load(url);
    } catch (error) {
      if (retry === MAX_RETRIES || error instanceof NoSuchFile) {
        console.warn(`not loaded: ${url}`, error);
        return null;
      }
    } finally {
      endTurn();
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE * 2 ** retry));
  }
}

/** Calls back at once when the data is there, else when it has come or can't be had. */
export function whenLoaded(resource: Resource, done: () => void): void {
  if (resource.data !== null) done();
  else if (resource.waiting) resource.waiting.push(done);
  else {
    resource.waiting = [done];
    void loadFile(resource.type, resource.url).then((data) => finish(resource, data));
  }
}

function finish(resource: Resource, data: unknown): void {
  resource.data ??= data;
  const waiting = resource.waiting ?? [];
  resource.waiting = null;
  for (const call of waiting) {
    try {
      call();
    } catch (error) {
      console.error(error);
    }
  }
}
