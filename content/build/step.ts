// A step of the build: code that makes files, and all that it reads.
import { join, relative } from 'node:path';
import type { ResourceIndex } from '../../src/engine/resources/formats';
import { hashOf } from '../pack/results';
import { type Sources, sourcesOf } from './sources';

export interface Step {
  /**
   * The file that makes the step's files: all at once with `build(folder)`, or one by one with the `parts()` that it
   * names. What it imports is noticed when it changes.
   */
  by: string;
  /** Files and folders that it reads, or finds by itself. */
  reads?: readonly string[];
  /** Where its files belong; the resource root if absent. */
  to?: string;
}

/** What a step has made: rows of the resource indexes. */
export type Made = ResourceIndex['resources'][number] & {
  /** Only for this language, in place of the file that all others share. */
  language?: string;
};

export const PROJECT = join(import.meta.dirname, '../..');
export const CONTENT = join(PROJECT, 'content');
export const ROOT = 'public/resource';

/** Names the step's sources as they are now. */
export function stampOf(name: string, { by, reads = [], to = '' }: Step, known?: Sources): string {
  const paths = [by, ...reads].map((path) => join(CONTENT, path));
  return hashOf(
    name + to,
    ...sourcesOf(paths, known).flatMap(([path, text]) => [`\n${relative(PROJECT, path)}\n`, text]),
  );
}
