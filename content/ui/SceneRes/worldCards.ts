// What the cards beside the objects of the world map share.
import {
  type Box,
  type ComponentPiece,
  column,
  component,
  FILL,
  type InstanceOptions,
  type ListOptions,
  type LoaderOptions,
  mask,
  type Part,
  type PictureOptions,
  type Piece,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  type TextOptions,
} from '../form';

/** As wide as fits beside an object at any place of the screen. */
const WIDTH = 456;
const EDGE = 26;
/** Around the frame: at the sides for the pointer, above and below for it and the marks. */
const MARGIN = { x: 16, y: 56 } as const;
const MARK = { w: 150, h: 52 } as const;

/** Members that say at what the card points. */
export const pointing = { DisplayArrow: pages(4), pointer: picture('SceneRes/pointer') };

interface Members {
  pointer: Piece<PictureOptions>;
  /** Remember the place, and tell others of it. */
  btnCollection?: Piece<InstanceOptions>;
  btnShare?: Piece<InstanceOptions>;
}

/** `h`: of the frame. Code puts pointer and marks to the sides where they belong: `placeBeside`. */
export function worldCard(h: number, m: Members, ...parts: Part[]): Box {
  const marks = [m.btnCollection, m.btnShare].filter((mark) => mark !== undefined);
  const { x, y } = MARGIN;
  const inside = { left: x + EDGE, right: x + EDGE, top: y + EDGE, bottom: y + EDGE };
  return stack(
    { w: WIDTH, h: h + 2 * y },
    m.pointer({ left: 0, top: 0, centred: true, untouchable: true }),
    picture('CommonRes/panel')({ left: x, right: x, top: y, bottom: y }),
    column({ ...inside, gap: 8 }, ...parts),
    row(
      { gap: 8, justify: 'center', left: 0, top: 0, w: WIDTH, h: MARK.h },
      ...marks.map((mark) => mark(MARK)),
    ),
  );
}

/** The window of a card. Taps beside it close it; code puts it beside what was tapped. */
export const cardWindow = (id: string, card: ComponentPiece) =>
  component(id, { bgMask: mask, comInfo: card }, (m) =>
    stack(SCREEN, m.bgMask({ ...FILL, fillAlpha: 0 }), m.comInfo({ left: 0, top: 0 })),
  );

/** A picture, a name, and what else there is to say beside it. */
export const cardHead = (look: Part, name: Piece<TextOptions>, ...lines: Part[]): Box =>
  row(
    { gap: 14, h: 104 },
    look,
    column({ grow: true, gap: 4, justify: 'center' }, name({ style: 'heading', size: 25 }), ...lines),
  );

/** A player's head, and his name, which may be long. */
export const rulerHead = (head: Part, name: Piece<TextOptions>, ...lines: Part[]): Box =>
  row(
    { gap: 14, h: 104 },
    head,
    column(
      { grow: true, gap: 4, justify: 'center' },
      name({ style: 'heading', size: 25, lines: 2, middle: true, h: 62 }),
      row({ h: 26 }, ...lines),
    ),
  );

/** Not everything there has a level: it comes last. */
export const placeAndLevel = (at: Piece<TextOptions>, level: Piece<TextOptions>): Box =>
  row({ gap: 10, h: 26 }, at({ style: 'small', w: 150 }), level({ style: 'small', grow: true }));

/** Two texts at the ends of a line. */
export const cardLine = (name: Piece<TextOptions>, value: Piece<TextOptions>): Box =>
  row({ gap: 10, h: 28 }, name({ style: 'small', grow: true }), value({ size: 22, w: 190, at: 'right' }));

/** The picture of what stands there. */
export const cardPicture = (ground: Piece<LoaderOptions>, look: Piece<LoaderOptions>): Box =>
  stack({ w: 130, h: 104 }, picture('CommonRes/well')(FILL), ground(FILL), look({ w: 130, h: 92 }));

/** What can be won there. */
export const cardSpoils = (title: Part, spoils: Piece<ListOptions>): Part[] => [
  title,
  spoils({ h: 84, layout: 'row', gap: -33, selection: 'none' }),
];

/** Code sets them out below the last line, two in a row: `CardFlow`. */
export const cardActions = (...buttons: Piece<InstanceOptions>[]): Box =>
  stack({ h: 66 }, ...buttons.map((button) => button({ left: 0, top: 0, w: 182, h: 66 })));
