// Where messages are written: a field with a hint, and the button beside it.
import type { ButtonBig } from '../CommonRes';
import { type Box, FILL, field, type input, type PageSet, type Part, row, stack, type text } from '../form';

export const writing = (
  words: typeof input,
  hint: typeof text,
  isEmpty: PageSet,
  send: typeof ButtonBig,
  ...before: Part[]
): Box =>
  row(
    { left: 0, right: 0, gap: 12, h: 84, closes: true },
    ...before,
    stack(
      { grow: true, h: 64 },
      field(FILL),
      hint({ style: 'small', ...FILL, left: 18, right: 18, untouchable: true, show: isEmpty }),
      words({ ...FILL, left: 18, right: 18 }),
    ),
    send({ w: 160, h: 72, purpose: 'main' }),
  );
