// A process that makes what `Workshop.ts` tells it.
import sharp from 'sharp';
import { listParts, makePart, makeStep } from './makers';
import type { Task } from './Workshop';

/** There's a process for each core, and no picture is read twice. */
sharp.concurrency(1);
sharp.cache(false);

function work({ name, step, stamp, part }: Task): Promise<unknown> {
  if (part === undefined) return makeStep(name, step);
  return part === 'list' ? listParts(name, step, stamp) : makePart(name, step, stamp, part);
}

/** They only tell others what is wrong. */
const HELPERS = /content\/(ui\/(form|build\.ts)|build|art\/paint|art\/icon\.ts)/;

/** With the line that asked for what can't be made. */
function explain(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const places = error.stack?.match(/content\/[^\s:)]+:\d+/g) ?? [];
  const isOurs = error.constructor === Error;
  const place = places.find((line) => !HELPERS.test(line)) ?? (isOurs ? undefined : places[0]);
  return place ? `${error.message} See ${place}` : error.message;
}

process.on('message', async (task: Task) => {
  try {
    process.send?.({ done: await work(task) });
  } catch (error) {
    process.send?.({ fault: explain(error) });
  }
});
