// What the emperor writes: a field on paper, with a prompt while it's empty.
import {
  type Box,
  FILL,
  type PageSet,
  type Part,
  type Piece,
  picture,
  stack,
  type TextOptions,
} from '../form';

export const sheetOfPaper = (
  h: number,
  input: Piece<TextOptions>,
  prompt: Piece<TextOptions>,
  isEmpty: PageSet,
  look: TextOptions,
  ...over: Part[]
): Box => {
  const place = { ...FILL, left: 20, right: 20, top: 10, bottom: 10 };
  return stack(
    { h },
    picture('CommonRes/input')(FILL),
    prompt({ style: 'body', alpha: 0.6, untouchable: true, ...look, ...place, show: isEmpty }),
    input({ style: 'body', ...look, ...place }),
    ...over,
  );
};
