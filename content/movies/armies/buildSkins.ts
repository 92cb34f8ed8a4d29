// Draws the armies of battles: each direction is a movie of its own.
import type { Picture } from '../../art/Picture';
import type { Made } from '../../build/step';
import { named, writeMovie } from '../movie';
import { skins } from '.';
import { eachAction } from './actions';

/** The other side, by the direction that is mirrored. */
const MIRRORED = { 6: 4, 7: 3, 8: 2 } as const;

export const build = (root: string): Promise<Made[]> =>
  eachAction(skins, (id, action, frames) => {
    const others = Object.entries(MIRRORED).map(([to, from]) => [to, frames[from].map(mirrored)] as const);
    return Promise.all(
      [...Object.entries(frames), ...others].map(([direction, drawn]) => {
        const name = `Skin_${id}_${action}_${direction}`;
        return writeMovie(root, name, named(name, drawn));
      }),
    );
  });

function mirrored({ w, h, svg, whole }: Picture): Picture {
  const turned = `<g transform="translate(${w} 0) scale(-1 1)">${svg}</g>`;
  return { w, h, svg: turned, whole: whole && { ...whole, x: whole.w - whole.x - w } };
}
