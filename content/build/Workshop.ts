// Processes that make files, one thing at a time each.
import { type ChildProcess, fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { inPlace } from './places';
import type { Step } from './step';

export interface Task {
  name: string;
  step: Step;
  /** Of the step's sources. */
  stamp: string;
  /** One part of the step, or the list of them; the whole step if absent. */
  part?: number | 'list';
}

/** Who waits for it: the lowest comes first. */
export const enum Turn {
  /** Somebody, now. */
  Asked,
  /** All others: the page can't open without it. */
  Start,
  /** Everybody, soon. */
  Soon,
  Later,
}

const { PRIORITY_BELOW_NORMAL } = constants.priority;

interface Order {
  task: Task;
  turn: Turn;
  done(result: unknown): void;
  failed(error: Error): void;
}

/** Steps that read the same folders load the same code. */
const codeOf = ({ name, step }: Task): string => step.reads?.join() ?? name;

type Answer = { done: unknown } | { fault: string };

/** Each may need 600 MB: so many fit into a small laptop. */
const MOST = 4;

/** What is drawn leaves holes in the memory of every thread: few threads have memory of their own. */
const SPARING = { MALLOC_ARENA_MAX: '2' };

const startWorker = (): ChildProcess =>
  fork(join(import.meta.dirname, 'worker.ts'), { env: { ...process.env, ...SPARING } });

export class Workshop {
  private readonly orders = new Set<Order>();
  /** With the code that it has loaded last. */
  private readonly workers = new Map<ChildProcess, string>();

  /**
   * `size`: how many work at once, at most.
   * `isQuiet`: what nobody waits for leaves the cores to whoever needs them.
   */
  constructor(
    private readonly size: number,
    private readonly isQuiet = false,
    private readonly hire = startWorker,
  ) {}

  make<Result>(task: Task, turn: Turn): Promise<Result> {
    return new Promise((done, failed) => {
      this.orders.add({ task, turn, done, failed });
      if (this.workers.size < Math.min(MOST, this.size)) void this.employ();
    });
  }

  /** Brings what is still waiting forward. */
  hurry(task: Task, turn: Turn): void {
    for (const order of this.orders) if (order.task === task) order.turn = Math.min(order.turn, turn);
  }

  close(): void {
    this.orders.clear();
    for (const worker of this.workers.keys()) worker.kill();
  }

  /** Until nothing is left to do. */
  private async employ(): Promise<void> {
    const worker = this.hire();
    this.workers.set(worker, '');
    while (this.orders.size > 0 && worker.connected) await inPlace(() => this.serve(worker));
    this.workers.delete(worker);
    worker.kill();
    // It may have ended before the others were through.
    if (this.orders.size > 0) void this.employ();
  }

  private async serve(worker: ChildProcess): Promise<void> {
    const order = this.next(this.workers.get(worker));
    if (!order) return;
    const { task, turn, done, failed } = order;
    this.orders.delete(order);
    this.workers.set(worker, codeOf(task));
    if (this.isQuiet && turn > Turn.Start && worker.pid) setPriority(worker.pid, PRIORITY_BELOW_NORMAL);
    const answer = await answerOf(worker, task);
    if ('done' in answer) done(answer.done);
    else failed(new Error(`The content step "${task.name}" failed: ${answer.fault}`));
  }

  /** Loading code takes long: each stays with his own, or takes what nobody works on. */
  private next(own: string | undefined): Order | undefined {
    const orders = [...this.orders].sort((a, b) => a.turn - b.turn);
    const due = orders.filter((order) => order.turn === orders[0]?.turn);
    const taken = new Set(this.workers.values());
    const isFree = ({ task }: Order): boolean => !taken.has(codeOf(task));
    return (
      due.find(({ task }) => codeOf(task) === own) ??
      due.find(isFree) ??
      (due[0]?.turn === Turn.Start ? orders.find(isFree) : undefined) ??
      due[0]
    );
  }
}

const answerOf = (worker: ChildProcess, task: Task): Promise<Answer> =>
  new Promise((answer) => {
    const ended = (code: number | null): void => answer({ fault: `its process ended (${code}).` });
    worker.once('exit', ended);
    worker.once('message', (message) => {
      worker.off('exit', ended);
      answer(message as Answer);
    });
    worker.send(task);
  });
