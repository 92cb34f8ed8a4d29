/*
 * Tests the order in which a single worker gets its tasks, and what becomes of them when it
 * reports a fault or ends. Fake workers only note the names that `send` brings; the test plays
 * their answers by emitting `message` or `exit`. Each answer waits until `told` has seen the task
 * arrive, because the workshop listens only while a task is out.
 */
import type { ChildProcess } from 'node:child_process';
import { EventEmitter } from 'node:events';
import { expect, it, vi } from 'vitest';
import { type Task, Turn, Workshop } from './Workshop';

/** Other clones may be at work. */
vi.mock('./places', () => ({ inPlace: (work: () => unknown) => work() }));

const task = (name: string): Task => ({ name, step: { by: `${name}.ts` }, stamp: name });

/** Notes what it's told, and answers when the test lets it. */
class Worker extends EventEmitter {
  connected = true;
  readonly told: string[] = [];
  send({ name }: Task): void {
    this.told.push(name);
  }
  kill(): void {}
}

const told = (worker: Worker | undefined, count: number): Promise<void> =>
  expect.poll(() => worker?.told.length).toBe(count);

it('makes first what somebody waits for, and goes on when a process ends', async () => {
  const workers: Worker[] = [];
  const workshop = new Workshop(1, false, () => {
    workers.push(new Worker());
    return workers.at(-1) as unknown as ChildProcess;
  });
  const [early, late, asked] = [task('early'), task('late'), task('asked')];
  const works = [early, late, asked].map((one) => workshop.make(one, Turn.Later));
  await told(workers[0], 1);
  // `early` is with the worker already, so this only puts `asked` before `late`. `hurry` compares
  // the objects themselves: an equal task made anew would move nothing.
  workshop.hurry(asked, Turn.Asked);
  workers[0]?.emit('message', { done: 1 });
  await told(workers[0], 2);
  workers[0]?.emit('message', { fault: 'no paint' });
  await expect(works[0]).resolves.toBe(1);
  await expect(works[2]).rejects.toThrow('"asked" failed: no paint');

  await told(workers[0], 3);
  expect(workers[0]?.told).toEqual(['early', 'asked', 'late']);
  const another = workshop.make(task('another'), Turn.Later);
  // `connected` must be false before `exit` is heard, or the loop would give `another` to the
  // ended worker. As it is, a second one is hired for it.
  Object.assign(workers[0] as Worker, { connected: false }).emit('exit', 1);
  await expect(works[1]).rejects.toThrow('ended');
  await told(workers[1], 1);
  workers[1]?.emit('message', { done: 2 });
  await expect(another).resolves.toBe(2);
});
