// Icons by name, from the collection whose authors CREDITS.md names, cast in one of our materials.
import collection from '@iconify-json/game-icons/icons.json' with { type: 'json' };
import type { Picture } from './Picture';
import { bed, DARK, definitions, gradient, type Material, RAMPS, raised } from './paint';

const icons = collection.icons as Record<string, { body: string } | undefined>;
/** Degrees by which icons lean that could be taken for letters. */
const LEANS: { readonly [name: string]: number } = { 'bow-arrow': 45 };
/** Side of the square that the collection draws in. */
const SIDE = 512;

/** The icon's shapes, to be filled by whoever uses them. */
export function iconShape(name: string): string {
  const found = icons[name];
  if (!found) throw new Error(`There is no icon "${name}". ${alikeTo(name)}`);
  return found.body.replaceAll('fill="currentColor"', '');
}

function alikeTo(name: string): string {
  const words = name.split('-');
  const alike = Object.keys(icons).filter((other) => other.split('-').some((word) => words.includes(word)));
  return alike.length > 0 ? `There are ${alike.join(', ')}.` : 'game-icons.net shows them all.';
}

export interface IconSpot {
  x?: number;
  y?: number;
  size: number;
  turn?: number;
  flip?: boolean;
}

/** Puts the icon's square at a spot, in the pixels of the picture. */
function placed({ x = 0, y = 0, size, turn = 0, flip }: IconSpot, shapes: string): string {
  const scale = size / SIDE;
  const middle = SIDE / 2;
  const mirror = flip ? `translate(${SIDE} 0) scale(-1 1)` : '';
  return `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn} ${middle} ${middle}) ${mirror}">${shapes}</g>`;
}

/** An icon of metal, jade or paper with a dark outline. */
export function icon(name: string, material: Material, spot: IconSpot): string {
  const [light, middle, dark, deep] = RAMPS[material];
  const fill = gradient([light, middle, dark]);
  const shape = placed(
    { ...spot, turn: spot.turn ?? LEANS[name] },
    `<g fill="${fill[1]}">${iconShape(name)}</g>`,
  );
  const fine = spot.size / 96;
  return [
    definitions(fill),
    bed(shape, 1.2 + 1.3 * fine, DARK),
    bed(shape, 0.5 + 0.7 * fine, deep),
    raised(shape, { edge: 0.4 + 0.8 * fine, height: 1.6 + 1.6 * fine, shine: 0.5 }),
  ].join('');
}

/** An icon that fills a picture of its own. */
export function iconPicture(name: string, material: Material, size: number, turn?: number): Picture {
  return { w: size, h: size, svg: icon(name, material, { x: 3, y: 3, size: size - 6, turn }) };
}
