// What all carved buttons are made of.
import { type Box, FILL, type PagesPiece, type Part, pages, picture, stack, title } from '../form';

export const COLOURS = ['red', 'yellow', 'blue', 'green'] as const;
export const RED_DOT = pages('off', 'on');

export const inside = { ...FILL, left: 18, right: 18 };

/** A carved button in the colours of the house. */
export function carved(w: number, h: number, colour: PagesPiece | number, ...parts: Part[]): Box {
  const start = typeof colour === 'number' ? colour : 0;
  const back = picture(`CommonRes/button${start}`)({
    ...FILL,
    ...(typeof colour !== 'number' && { by: colour.pictures('CommonRes/button') }),
  });
  return stack({ w, h }, back, ...parts);
}

export const caption = () => title({ style: 'button', at: 'center', ...inside });
