// What all reports are written on: sheets below each other, as wide as the page. Code puts them there, since their lists
// make them longer or shorter.
import {
  type Box,
  column,
  FILL,
  type loader,
  type Part,
  type Piece,
  picture,
  row,
  stack,
  type TextOptions,
} from '../form';

export const WIDTH = 666;
export const INNER = WIDTH - 40;

/** A sheet with a heading; what follows stands below each other. */
export const sheet = (h: number, heading: Piece<TextOptions> | null, ...parts: Part[]): Box =>
  stack(
    { w: WIDTH, h },
    picture('CommonRes/row')(FILL),
    column(
      { left: 20, right: 20, top: 14, gap: 8, closes: true },
      ...(heading ? [ribbon(heading)] : []),
      ...parts,
    ),
  );

export const ribbon = (heading: Piece<TextOptions>): Box =>
  stack(
    { h: 44 },
    picture('CommonRes/ribbonBlue')(FILL),
    heading({ style: 'number', at: 'center', ...FILL, left: 40, right: 40 }),
  );

/** Where and when: a place that leads there, and the time. */
export const whereAndWhen = (caption: Part, place: Part, time: Part): Box =>
  row({ h: 54, gap: 10 }, picture('CommonRes/place')({ w: 30, h: 30 }), caption, place, time);

export const CAPTION = { style: 'small', w: 90 } as const;
/** Texts that lead to a place. */
export const PLACE = { style: 'body', color: 0x1d5a8c, bold: true, grow: true, h: 50 } as const;
export const TIME = { style: 'small', at: 'right', w: 236 } as const;

/** The picture over a report, with its title. */
export const banner = (image: typeof loader, title: Piece<TextOptions>): Box =>
  stack(
    { h: 202 },
    image({ ...FILL, fill: 'cover' }),
    stack(
      { left: 0, right: 0, bottom: 8, h: 48 },
      picture('CommonRes/ribbon')(FILL),
      title({ style: 'number', size: 26, at: 'center', ...FILL, left: 80, right: 80 }),
    ),
  );

/** Lists inside sheets are as high as their rows: the page scrolls. */
export const WHOLE = { gap: 0, selection: 'none' } as const;
