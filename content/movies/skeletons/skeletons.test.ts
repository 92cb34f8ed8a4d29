/*
 * Builds each skeleton of the index and checks the names that tie its parts, tracks and pictures
 * together, since these are plain strings that the compiler does not compare.
 */
import { expect, test } from 'vitest';
import { skeletons } from './index';

test.each(Object.entries(skeletons))(
  '%s moves parts that it has, and shows pictures that it has',
  async (_, make) => {
    const { parts, actions, pictures } = await make();
    const tracks = Object.values(actions).flatMap((action) => Object.entries(action.tracks));
    const names = parts.map((part) => part.name);
    // A part without a parent gives an empty list, which flatMap drops.
    const hung = parts.flatMap((part) => part.parent ?? []);
    expect([...tracks.map(([part]) => part), ...hung].filter((part) => !names.includes(part))).toEqual([]);
    const shown = [
      ...parts.map((part) => part.picture),
      ...tracks.flatMap(([, { picture = [] }]) => picture.map(([, name]) => name)),
    ];
    // Empty names are passed over. Comparing the list itself with [] makes a failure print the
    // names that are wrong.
    expect(shown.filter((name) => name && !pictures[name])).toEqual([]);
  },
);
