// Draws the armies of battles: each direction is a movie of its own.
import { late } from '../../art/late';
import type { Picture } from '../../art/Picture';
import { type Part, together } from '../../build/part';
import { type LatePicture, movie, named } from '../movie';
import { skins } from '.';
import { eachAction } from './actions';

/** Directions to the other side, and those that they mirror. */
const MIRRORED = [
  [6, 4],
  [7, 3],
  [8, 2],
] as const;

export const parts = (): Part[] =>
  eachAction(skins, (id, action, seen) => {
    const sides = new Map(Object.entries(seen).map(([side, frames]) => [Number(side), frames.map(late)]));
    for (const [to, from] of MIRRORED) sides.set(to, (sides.get(from) ?? []).map(mirrored));
    return together(
      [...sides].map(([side, frames]) => {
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
