// Pictures of what floats over the maps.
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient, RAMPS } from '../paint';
import { menu } from './menu';
import { search } from './search';
import { signs } from './signs';

/** Somebody says something: the tip in the middle points down at him. */
function bubble(): Picture {
  const paper = gradient(['#fffaf0', '#f4e3bd']);
  const edge = `stroke="${RAMPS.bronze[3]}" stroke-width="3" stroke-linejoin="round"`;
  const outline = 'M18 2H212Q228 2 228 18V32Q228 48 212 48H125L115 60L105 48H18Q2 48 2 32V18Q2 2 18 2Z';
  return { w: 230, h: 62, svg: `${definitions(paper)}<path d="${outline}" fill="${paper[1]}" ${edge}/>` };
}

export const pictures: Pictures = { ...menu, ...search, ...signs, bubble: bubble() };
