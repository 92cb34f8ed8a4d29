// Who types two numbers means a place: "120,340".
import { CMapData } from '#map/data/CMapData';

const isTile = (text: string): boolean =>
  !text.includes(' ') && Number(text) >= 0 && Number.parseInt(text, 10) === Number(text);

/** The numbers as they were typed; null where it's just a text, or no place of the world. */
export function typedPlace(text: string): readonly [x: string, y: string] | null {
  const [x = '', y = '', ...more] = text.split(',');
  if (more.length > 0 || !isTile(x) || !isTile(y)) return null;
  return CMapData.it().getWorldPosAreaAc(Number(x), Number(y)) ? [x, y] : null;
}
