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

/** With the line of ours in which it happened. */
function explain(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const line = error.stack?.split('\n').find((place) => place.includes('/content/'));
  return [error.message, line?.trim().replace(`${process.cwd()}/`, '')].filter(Boolean).join(', ');
}

process.on('message', async (task: Task) => {
  try {
    process.send?.({ done: await work(task) });
  } catch (error) {
    process.send?.({ fault: explain(error) });
  }
});
