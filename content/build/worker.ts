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

process.on('message', async (task: Task) => {
  try {
    process.send?.({ done: await work(task) });
  } catch (error) {
    process.send?.({ fault: error instanceof Error ? error.message : String(error) });
  }
});
