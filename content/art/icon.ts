// Icons by name, from the collection whose authors CREDITS.md names, with a dark edge and a light from above.
import collection from '@iconify-json/game-icons/icons.json' with { type: 'json' };
import { gradient } from './paint';

const icons = collection.icons as Record<string, { body: string } | undefined>;
/** Side of the square that icons are drawn in. */
const SIDE = 512;

/** The icon's shapes, to be filled by whoever uses them. */
export function iconShape(name: string): string {
  const found = icons[name];
  if (!found) throw new Error(`no icon "${name}"`);
  return found.body.replaceAll('fill="currentColor"', '');
}

export function icon(name: string, x: number, y: number, size: number, color: string, turn = 0): string {
  const shape = iconShape(name);
  const [definition, paint] = gradient(['#ffffff', color]);
  const place = `translate(${x} ${y}) scale(${size / SIDE}) rotate(${turn} ${SIDE / 2} ${SIDE / 2})`;
  return `<defs>${definition}</defs><g transform="${place}"><g fill="#1c0f08" stroke="#1c0f08" stroke-width="36" stroke-linejoin="round" opacity="0.8">${shape}</g><g fill="${paint}">${shape}</g></g>`;
}
