// Draws the armies of battles: each direction is a movie of its own.
import type { Picture } from '../../art/Picture';
import { type Part, together } from '../../build/part';
import { type LatePicture, movie, named } from '../movie';
import { skins } from '.';
import { eachAction } from './actions';

/** The other side, by the direction that is mirrored. */
const MIRRORED = { 6: 4, 7: 3, 8: 2 } as const;

export const parts = (): Part[] =>
  eachAction(skins, (id, action, seen) => {
    const others = Object.entries(MIRRORED).map(([to, from]) => [to, seen[from].map(mirrored)] as const);
    return together(
      [...Object.entries(seen), ...others].map(([side, frames]) => {
        const name = `Skin_${id}_${action}_${side}`;
        return movie(name, named(name, frames));
      }),
    );
  });

const mirrored = (frame: LatePicture) => async (): Promise<Picture> => {
  const { w, h, svg, whole } = await frame();
  const turned = `<g transform="translate(${w} 0) scale(-1 1)">${svg}</g>`;
  return { w, h, svg: turned, whole: whole && { ...whole, x: whole.w - whole.x - w } };
};
