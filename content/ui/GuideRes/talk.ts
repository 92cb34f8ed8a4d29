// How people of the story talk: whoever speaks stands behind a sheet of paper at the foot of the screen.
import {
  type Box,
  column,
  FILL,
  type LoaderOptions,
  type PageSet,
  type Part,
  type Piece,
  picture,
  stack,
  type TextOptions,
} from '../form';

/** Where the sheet stands; whoever speaks, and the sign that words go on, stay with it on a wide screen. */
const ACROSS = { left: 18, right: 18 } as const;
const SHEET = { ...ACROSS, h: 250, bottom: 36 } as const;

interface Speaker {
  figure: Piece<LoaderOptions>;
  name: Piece<TextOptions>;
  side: 'left' | 'right';
  show?: PageSet | PageSet[];
}

/** The figure ends where the sheet begins. */
export const speaker = ({ figure, side, show }: Speaker): Box =>
  stack(
    { ...ACROSS, h: 540, bottom: SHEET.bottom + SHEET.h - 40 },
    figure({ [side]: -12, w: 405, h: 540, untouchable: true, ...(show && { show }) }),
  );

const nameOf = ({ name, side, show }: Speaker): Box =>
  stack(
    { w: 360, h: 54, top: -28, [side]: 22, ...(show && { show }) },
    picture('CommonRes/title')({ ...FILL, untouchable: true }),
    name({ style: 'title', size: 26, at: 'center', ...FILL, left: 30, right: 30, untouchable: true }),
  );

/** `more`: what else stands on the paper, below the words. */
export const sheet = (words: Piece<TextOptions>, speakers: Speaker[], ...more: Part[]): Box =>
  stack(
    SHEET,
    picture('CommonRes/panel')({ ...FILL, untouchable: true }),
    column(
      { ...FILL, left: 46, right: 46, top: 44, bottom: 34, gap: 8 },
      words({ style: 'body', size: 27, lines: 4, grow: true, untouchable: true }),
      ...more,
    ),
    ...speakers.map(nameOf),
  );

/** Words go on with a tap. */
export const goesOn = (): Box =>
  stack(SHEET, picture('CommonRes/arrow')({ w: 26, h: 26, right: 34, bottom: 26, untouchable: true }));
