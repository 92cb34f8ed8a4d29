// Draws the effects of battles.
import type { Part } from '../../build/part';
import { movie, named } from '../movie';
import { effects } from '.';

/** What flies and what flashes in battles: by resource name, numbered from 101. */
export const parts = (): Part[] =>
  Object.entries(effects).map(([name, frames]) => movie(name, named(`${name}_1`, frames)));
