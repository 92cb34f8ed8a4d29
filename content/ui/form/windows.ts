// How windows are put together: a frame, and parts below each other inside it.
import { measure } from './arrange';
import { type Box, column, FILL, gap, type PageSet, type Part, type Place, row, stack } from './box';
import type { ComponentPiece } from './component';
import { type ListOptions, whileEmpty } from './list';
import type { PagesPiece } from './pages';
import { mask, picture } from './pictures';
import type { Look, Piece } from './piece';
import { GAP, SCREEN } from './style';
import { type TextOptions, text, type Words } from './texts';

interface DialogOptions {
  /** Only where a part grows, such as a list: else a dialog is as high as what it holds. */
  h?: number;
  w?: number;
  frame: (place: Place) => Box;
  /** Where its parts stand, if the frame has another edge. */
  inside?: Place;
  /** The member that darkens what lies behind, where code knows it. */
  behind?: Part;
  gap?: number;
}

/** Inside the bronze edge of a dialog's frame, below its title. */
export const INSIDE = { left: 44, right: 44, top: 92, bottom: 44 } as const;

/** A dialog in the middle of the screen, which is dark behind it. */
export function dialog(
  { h = 0, w = 690, frame, behind = mask, inside = INSIDE, gap = GAP.near }: DialogOptions,
  ...parts: Part[]
): Box {
  const around = frame(FILL);
  const content = { ...column({ ...inside, gap }, ...parts), frame: around };
  const needed = measure(content).h + (inside.top ?? 0) + (inside.bottom ?? 0);
  const grows = content.boxes.some(({ place }) => place.grow);
  return stack(SCREEN, behind, stack({ w, h: grows ? Math.max(h, needed) : needed }, around, content));
}

/** Below the title of a window that covers the map, on the light sheet. */
export const SHEET = { left: 28, right: 28, top: 124, bottom: 32, gap: GAP.near } as const;

/** A window that covers the map. */
export const fullScreen = (frame: (place: Place) => Box, ...parts: Part[]): Box =>
  stack(SCREEN, frame(FILL), column(SHEET, ...parts));

/** Its frame without the sheet of paper: `fullScreen(onSilk(m.comWindow), …)`. */
export const onSilk =
  (frame: ComponentPiece<'ShowWhiteBg'>) =>
  (place: Place): Box =>
    frame({ ...place, start: { ShowWhiteBg: 1 } });

/** A page that a window lays over its sheet, below its tabs. */
export const sheetPage = (...parts: Part[]): Box =>
  stack(SCREEN, column({ ...SHEET, top: 212, bottom: 40 }, ...parts));

// ---- what stands in windows ----------------------------------------------------------------------------------------

/** Tabs that share the width; each opens its page of the controller: `tabs(m.PageIndex, m.btnPage1, m.btnPage2)`. */
export const tabs = (controller: PagesPiece, ...buttons: ComponentPiece[]): Box =>
  row(
    { gap: GAP.tight },
    ...buttons.map((button, page) => button({ grow: true, w: 80, tab: controller(page) })),
  );

const IN_PANEL = { left: 14, right: 14, top: 16, bottom: 16 } as const;

interface PanelOptions extends ListOptions {
  /** What it says while it has no rows. */
  empty?: Words;
}

/** A list on a panel that takes the room that is left; `others` lie over it, such as a second list. */
export const listPanel = (list: Piece<ListOptions>, options: PanelOptions = {}, ...others: Part[]): Box =>
  stack(
    { grow: true },
    picture('CommonRes/nightPanel')(FILL),
    ...listed(list, { ...IN_PANEL, rowsAt: 'center', ...options }),
    ...others,
  );

/** A list, and what is said in its place while it's empty: two parts of a stack. */
export function listed(list: Piece<ListOptions>, { empty, ...options }: PanelOptions): Box[] {
  const rows = list(options);
  if (!empty) return [rows];
  return [rows, whileEmpty(rows, text({ ...EMPTY, text: empty, show: options.show }))];
}

export const inPanel = (list: Piece<ListOptions>, options: ListOptions = {}): Box =>
  list({ ...IN_PANEL, rowsAt: 'center', ...options });

/** Stands above a panel or below it: a text in line with the panel's rows, with its button at the end. */
export const besideText = (text: Part, ...others: Part[]): Box =>
  row({ h: 72, gap: GAP.near }, gap(1), text, ...others);

const EMPTY: TextOptions = {
  style: 'light',
  size: 26,
  lines: 3,
  at: 'center',
  middle: true,
  ...FILL,
  left: 60,
  right: 60,
};

/** Where what a panel says while it has nothing to list is a member; without pages, code shows it. */
export const emptyText = (text: Piece<TextOptions>, show?: PageSet): Box => text({ ...EMPTY, show });

/** Buttons below the content: as wide as they are, in the middle. */
export const actions = (...buttons: Part[]): Box =>
  row({ gap: GAP.far, justify: 'center', h: 84 }, ...buttons);

const TITLE: TextOptions = { style: 'heading', size: 26, lines: 2, middle: true, h: 0, grow: true };

interface Strip {
  w?: number;
  h?: number;
  /** Takes the taps beside what stands on it. */
  reach?: Piece<Look>;
  /** At the beginning. */
  picture?: Part;
  /** Stands above the other texts, on two lines if it's long. */
  title?: Piece<TextOptions>;
  /** At the end: a button, or what else can be done. */
  end?: Part;
  /** Over it: selection, red point. */
  over?: Part[];
}

/** A row of a list on parchment: a picture, texts below each other, a button. */
export function strip(
  { w = 660, h = 108, reach, picture: first, title, end, over = [] }: Strip,
  ...texts: Part[]
): Box {
  return stack(
    { w, h },
    picture('CommonRes/row')(FILL),
    ...(reach ? [reach(FILL)] : []),
    {
      ...row(
        { ...FILL, left: 18, right: 18, top: 8, bottom: 14, gap: GAP.near },
        ...(first ? [first] : []),
        column({ grow: true, gap: GAP.tight, justify: 'center' }, ...(title ? [title(TITLE)] : []), ...texts),
        ...(end ? [end] : []),
      ),
      closes: true,
    },
    ...over,
  );
}

interface Framed {
  w?: number;
  h: number;
  title: (look: TextOptions) => Part;
  close: Piece<Look>;
  over?: Part[];
}

/** A small window whose title and way out are its own members: parts below each other on parchment. */
export const framed = ({ w = 690, h, title, close, over = [] }: Framed, ...parts: Part[]): Box =>
  stack(
    { w, h },
    picture('CommonRes/panel')({ ...FILL, top: 24 }),
    picture('CommonRes/title')({ w: 440, top: 0, h: 72 }),
    title({ style: 'title', at: 'center', w: 320, top: 14 }),
    close({ right: -6, top: 6 }),
    column({ left: 34, right: 34, top: 88, bottom: 40, gap: GAP.near }, ...parts),
    ...over,
  );

/** A title that never changes. */
export const always =
  (words: Words) =>
  (look: TextOptions): Part =>
    text({ ...look, text: words });

interface Card {
  w?: number;
  h: number;
  over?: Part[];
}

/** One of several things beside each other: a title, a picture, texts, a button below each other. */
export const card = ({ w = 212, h, over = [] }: Card, ...parts: Part[]): Box =>
  stack(
    { w, h },
    picture('CommonRes/row')(FILL),
    column(
      { ...FILL, left: 12, right: 12, top: 14, bottom: 14, gap: GAP.tight, justify: 'between' },
      ...parts,
    ),
    ...over,
  );
