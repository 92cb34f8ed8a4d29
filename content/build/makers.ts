// Makes steps and their parts. Its code stays loaded: call it in processes of their own.
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { findResult, hashOf, keepResult } from '../pack/results';
import { carryOut, type Outcome } from './outcome';
import type { Part } from './part';
import { CONTENT, type Made, type Step, stampOf } from './step';

/** What the file of a step exports: one of the two. */
interface Maker {
  build?(folder: string): Promise<Made[]>;
  parts?(): Part[] | Promise<Part[]>;
}

const makerOf = ({ by }: Step): Promise<Maker> => import(pathToFileURL(join(CONTENT, by)).href);

export async function makeStep(name: string, step: Step): Promise<Outcome> {
  const stamp = stampOf(name, step);
  const { build } = await makerOf(step);
  if (!build) throw new Error(`content/${step.by} has no function build(folder).`);
  return carryOut({ name, stamp, to: step.to, isToday: () => stampOf(name, step) === stamp }, build);
}

interface Parts {
  list: Part[];
  /** Whether the code that was loaded is what the stamp speaks of. */
  isToday: boolean;
}

const loaded = new Map<string, Promise<Parts>>();

function partsOf(name: string, step: Step, stamp: string): Promise<Parts> {
  const load = async (): Promise<Parts> => {
    const { parts } = await makerOf(step);
    if (!parts) throw new Error(`content/${step.by} has no function parts().`);
    return { list: await parts(), isToday: stampOf(name, step) === stamp };
  };
  const known = loaded.get(name) ?? load();
  loaded.set(name, known);
  return known;
}

const listStamp = (stamp: string): string => hashOf(stamp, 'parts');
export const partStamp = (stamp: string, index: number): string => hashOf(stamp, String(index));

/** What comes of each part of a step, if anybody has asked before. */
export function knownParts(stamp: string): Made[][] | undefined {
  const known = findResult(listStamp(stamp));
  return known && (JSON.parse(known.toString()) as Made[][]);
}

export async function listParts(name: string, step: Step, stamp: string): Promise<Made[][]> {
  const { list, isToday } = await partsOf(name, step, stamp);
  const made = list.map((part) => part.made);
  if (isToday) keepResult(listStamp(stamp), Buffer.from(JSON.stringify(made)));
  return made;
}

export async function makePart(name: string, step: Step, stamp: string, index: number): Promise<Outcome> {
  const { list, isToday } = await partsOf(name, step, stamp);
  const part = list[index] as Part;
  const work = { name: `${name}/${index}`, stamp: partStamp(stamp, index), isToday: () => isToday };
  return carryOut(work, async (folder) => {
    await part.make(folder);
    return part.made;
  });
}
