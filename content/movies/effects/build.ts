// Draws the effects of battles.
import type { Made } from '../../build/step';
import { named, writeMovie } from '../movie';
import { effects } from '.';

/** What flies and what flashes in battles: by resource name, numbered from 101. */
export const build = async (root: string): Promise<Made[]> =>
  Promise.all(
    Object.entries(effects).map(([name, frames]) => writeMovie(root, name, named(`${name}_1`, frames))),
  );
