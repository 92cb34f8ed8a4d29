// Builds the sample resources: first what tells which files there are, then the files. Whoever needs one gets it before
// the others.
import { join } from 'node:path';
import { writeOwnTexts } from '../../tools/ownTexts';
import { writeWindowNames } from '../../tools/windowNames';
import { forgetOldResults } from '../pack/results';
import { FIRST_PICTURES, ON_PAGE } from './firstPictures';
import { writeIndexes } from './indexes';
import { knownParts, partStamp } from './makers';
import { type Outcome, outcomeOf, removeOthers } from './outcome';
import type { Sources } from './sources';
import { type Made, PROJECT, ROOT, type Step, stampOf } from './step';
import { FIRST_STEPS, STEPS_OF_PARTS } from './steps';
import { type Task, Turn, type Workshop } from './Workshop';

interface FutureFile {
  ready: Promise<Outcome>;
  task: Task;
}

/** Where the steps put what the compiler reads. */
const CODE_FOLDERS = new Set(Object.values(FIRST_STEPS).flatMap(({ to }) => to ?? []));

/** A sheet's picture and its description are made together. */
const stemOf = (address: string): string => address.replace(/\.\w+$/, '');

export class ResourceBuild {
  /** Of pictures and sounds that are there. */
  made = 0;
  private readonly parts: FutureFile[] = [];
  /** By address without its ending. */
  private readonly files = new Map<string, FutureFile>();
  private readonly sources: Sources = new Map();
  private first: Outcome[] = [];
  private indexes: string[] = [];

  /** `tell` hears of each file that can't be made, at once. */
  constructor(
    private readonly workshop: Workshop,
    private readonly tell: (error: Error) => void = () => {},
  ) {}

  get count(): number {
    return this.parts.length;
  }

  private begun?: Promise<void>;

  /** Until the view classes, settings, texts and the indexes of all files are there. */
  begin(): Promise<void> {
    this.begun ??= this.list();
    return this.begun;
  }

  private async list(): Promise<void> {
    const first = Object.entries(FIRST_STEPS).map(([name, step]) => this.makeStep(name, step));
    const lists = Object.entries(STEPS_OF_PARTS).map(([name, step]) => this.listParts(name, step));
    const [outcomes, made] = await Promise.all([Promise.all(first), Promise.all(lists)]);
    this.first = outcomes;
    const code = [...this.firstFiles, writeWindowNames()];
    for (const folder of CODE_FOLDERS) removeOthers(folder, code);
    writeOwnTexts();
    const rows = outcomes.flatMap((outcome) => outcome.made);
    this.indexes = writeIndexes(join(PROJECT, ROOT), [...rows, ...made.flat(2)]);
  }

  private makeStep(name: string, step: Step): Outcome | Promise<Outcome> {
    const stamp = stampOf(name, step, this.sources);
    return outcomeOf(name, stamp) ?? this.workshop.make<Outcome>({ name, step, stamp }, Turn.Start);
  }

  private async listParts(name: string, step: Step): Promise<Made[][]> {
    const stamp = stampOf(name, step, this.sources);
    const list =
      knownParts(stamp) ??
      (await this.workshop.make<Made[][]>({ name, step, stamp, part: 'list' }, Turn.Start));
    for (const [part, made] of list.entries()) this.order({ name, step, stamp, part }, part, made);
    return list;
  }

  private order(task: Task, index: number, made: Made[]): void {
    const stems = made.map(({ url }) => stemOf(url));
    const isIn = (list: readonly string[]): boolean => stems.some((stem) => list.includes(stem));
    const turn = isIn(ON_PAGE) ? Turn.Start : isIn(FIRST_PICTURES) ? Turn.Soon : Turn.Later;
    const known = outcomeOf(`${task.name}/${index}`, partStamp(task.stamp, index));
    const ready = known ? Promise.resolve(known) : this.workshop.make<Outcome>(task, turn);
    const file = { task, ready };
    this.parts.push(file);
    for (const stem of stems) this.files.set(stem, file);
    ready.then(() => this.made++, this.tell);
  }

  /** Where the file at an address lies, once it's made; nothing if no step makes it. */
  async find(address: string): Promise<string | undefined> {
    await this.begin();
    const path = join(ROOT, address);
    if (this.indexes.includes(address) || this.first.some(({ files }) => path in files)) return path;
    const file = this.files.get(stemOf(address));
    if (!file) return undefined;
    this.workshop.hurry(file.task, Turn.Asked);
    const { files } = await file.ready;
    return path in files ? path : undefined;
  }

  private get firstFiles(): string[] {
    return this.first.flatMap(({ files }) => Object.keys(files));
  }

  /** Until every file is there. One that fails doesn't stop the others. */
  async finish(): Promise<void> {
    const parts = this.parts.map(({ ready }) => ready);
    await Promise.allSettled(parts);
    const made = await Promise.all(parts);
    removeOthers(ROOT, [
      ...this.firstFiles,
      ...made.flatMap(({ files }) => Object.keys(files)),
      ...this.indexes.map((file) => join(ROOT, file)),
    ]);
    forgetOldResults();
  }
}
