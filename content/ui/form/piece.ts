// What members of a component can be. A piece says what a member is and places it: `des({ style: 'heading' })`.
import type { ChildDescription, ListDescription, PageDescription, TextDescription } from '#kit/description';
import { packagePictures } from '../../art';
import type { Picture } from '../../art/Picture';
import {
  type Box,
  boxOf,
  type Leaf,
  type MovieBox,
  type PageSet,
  type Part,
  type Place,
  type Step,
} from './box';
import type { Definition } from './component';
import { TEXT } from './style';

/** What the view class of the component says of a member. */
export type Member =
  | { kind: ChildDescription['kind']; of?: Definition; row?: Definition }
  | { kind: 'controller'; pages: string[]; start?: number }
  | { kind: 'transition' }
  | { kind: 'same'; as: string };

export interface Piece<Options extends Place = never> {
  (options?: Options): Box;
  readonly member: Member;
}

/** Options that everything on the screen takes. */
export interface Look extends Place {
  alpha?: number;
  rotation?: number;
  scale?: number;
  /** Turns and scales around its middle. */
  centred?: boolean;
  hidden?: true;
  untouchable?: true;
  grayed?: true;
  /** What pages change: `IsDone.changes({ alpha: { 1: 0.5 } })`. */
  by?: PageDescription | PageDescription[];
}

type Kind = ChildDescription['kind'];
type Extras = Omit<ChildDescription, 'kind' | 'x' | 'y'>;

export function leaf(kind: Kind, options: Look, extras: Extras, size: Partial<Leaf> = {}): Leaf {
  const { alpha, rotation, scale, centred, hidden, untouchable, grayed, by, ...place } = options;
  return {
    type: 'leaf',
    place,
    ...size,
    ...(by && { changes: [by].flat() }),
    child: {
      kind,
      ...(alpha !== undefined && { alpha }),
      ...(rotation !== undefined && { rotation }),
      ...(scale !== undefined && { scale: [scale, scale] as [number, number] }),
      ...((centred || rotation !== undefined || scale !== undefined) && {
        pivot: [0.5, 0.5] as [number, number],
      }),
      ...(hidden && { visible: false as const }),
      ...(untouchable && { touchable: false as const }),
      ...(grayed && { grayed }),
      ...extras,
    },
  };
}

export function piece<Options extends Place>(
  member: Member,
  place: (options: Options) => Box,
): Piece<Options> {
  return Object.assign((options: Options = {} as Options) => place(options), { member });
}

// ---- texts ---------------------------------------------------------------------------------------------------

export interface TextOptions extends Look, Omit<TextDescription, 'align' | 'verticalAlign'> {
  style?: keyof typeof TEXT;
  /** More than one line: the text wraps. */
  lines?: number;
  at?: 'left' | 'center' | 'right';
}

const LINE = 1.35;
const LETTER = 0.56;

function textPiece(
  kind: 'text' | 'richText' | 'input',
  extras: Partial<TextDescription> = {},
): Piece<TextOptions> {
  return piece({ kind }, (options) => {
    const {
      style = 'body',
      lines = 1,
      at,
      text,
      font,
      size,
      color,
      bold,
      stroke,
      strokeColor,
      ...more
    } = options;
    const { lineSpacing, autoSize, markup, prompt, maxChars, restrict, password, ...look } = more;
    const given = {
      text,
      font,
      size,
      color,
      bold,
      stroke,
      strokeColor,
      lineSpacing,
      markup,
      prompt,
      maxChars,
    };
    const description: TextDescription = {
      ...TEXT[style],
      ...extras,
      ...defined({ ...given, restrict, password }),
      ...(at && at !== 'left' && { align: at }),
      ...(lines === 1 && { verticalAlign: 'middle' as const }),
      autoSize: autoSize ?? (lines === 1 && kind !== 'input' ? 'shrink' : 'none'),
    };
    const pixels = description.size ?? 24;
    const width = Math.ceil((text?.length ?? 8) * pixels * LETTER);
    return leaf(
      kind,
      look,
      { text: description },
      { width, height: Math.ceil(lines * pixels * LINE), stretches: true },
    );
  });
}

function defined<T extends object>(values: T): { [K in keyof T]: NonNullable<T[K]> } {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as never;
}

/** A label: one line that shrinks to fit, or `lines` that wrap. */
export const text = textPiece('text');
/** A text with colours, links and pictures in it. */
export const richText = textPiece('richText', { markup: true });
export const input = textPiece('input');

// ---- pictures ------------------------------------------------------------------------------------------------

export interface PictureOptions extends Look {
  color?: number;
}

/** A picture of a package: `picture('CommonRes/panel')`. Those whose middle stretches fill what they stand in. */
export function picture(src: string): Piece<PictureOptions> {
  return piece({ kind: 'picture' }, ({ color, ...look }) => {
    const { w, h, grid } = pictureOf(src);
    return leaf(
      'picture',
      look,
      { picture: { src, ...(color !== undefined && { color }) } },
      { width: w, height: h, stretches: grid !== undefined },
    );
  });
}

function pictureOf(src: string): Picture {
  const [name = '', key = ''] = src.split('/');
  const found = packagePictures[name]?.[key];
  if (!found) throw new Error(`There is no picture ${src}.`);
  return found;
}

export type ShapeOptions = Look & NonNullable<ChildDescription['drawing']> & { shape?: 'rect' | 'ellipse' };

export const drawing: Piece<Partial<ShapeOptions>> = piece({ kind: 'drawing' }, (options) => {
  const { shape = 'rect', fill, fillAlpha, line, lineColor, radius, ...look } = options;
  const looks = defined({ fill, fillAlpha, line, lineColor, radius });
  return leaf('drawing', look, { drawing: { shape, ...looks } }, { stretches: true });
});

export type LoaderOptions = Look & NonNullable<ChildDescription['loader']>;

/** A picture that code sets. */
export const loader: Piece<LoaderOptions> = piece({ kind: 'loader' }, (options) => {
  const { url, fill = 'scale', align = 'center', verticalAlign = 'middle', ...look } = options;
  return leaf(
    'loader',
    look,
    { loader: { fill, align, verticalAlign, ...(url && { url }) } },
    { width: 64, height: 64 },
  );
});

/** An empty component, for animations and whatever else code puts there. */
export const place: Piece<Look> = piece({ kind: 'component' }, (options) =>
  leaf('component', options, {}, { width: 64, height: 64 }),
);

// ---- lists ---------------------------------------------------------------------------------------------------

export interface ListOptions extends Look, Partial<Omit<ListDescription, 'row' | 'align'>> {
  /** Between rows and columns. */
  gap?: number;
  rowsAt?: 'center' | 'right';
}

/** A list of such rows; without a row, code names one for each index. */
export function list(row?: Piece): Piece<ListOptions> {
  const of = row?.member.kind === 'component' ? row.member.of : undefined;
  return piece({ kind: 'list', row: of }, (options) => {
    const {
      layout = 'column',
      columns,
      gap = 8,
      rowGap = gap,
      columnGap = gap,
      scroll,
      selection,
      rowsAt,
      ...look
    } = options;
    const description: ListDescription = {
      layout,
      rowGap,
      columnGap,
      scroll: scroll ?? (layout === 'row' ? 'x' : 'y'),
      ...defined({ columns, selection, align: rowsAt }),
      ...(of && { row: of.url }),
    };
    return leaf('list', look, { list: description }, { stretches: true });
  });
}

// ---- groups, pages and transitions ------------------------------------------------------------------------------

export interface GroupPiece {
  (inside: Part): Box;
  readonly member: Member;
}

/** Holds a part of the layout together: moving or hiding the group moves or hides what is in it. */
export const group: GroupPiece = Object.assign(
  (inside: Part): Box => {
    const box = boxOf(inside);
    const { w, h, grow, align, left, right, top, bottom } = box.place;
    return { type: 'group', box, place: { w, h, grow, align, left, right, top, bottom } };
  },
  { member: { kind: 'group' } as const },
);

export interface PagesPiece<Name extends string = never> {
  /** These pages, to show something on them: `show: Page('login')`. */
  (...pages: (Name | number)[]): PageSet;
  readonly member: Member;
  changes(changes: Omit<PageDescription, 'controller' | 'visible'>): PageDescription;
  /** A picture for each page, or for some: `ButtonColor.pictures('CommonRes/button')` takes button0, button1 … */
  pictures(prefix: string, first?: number, last?: number): PageDescription;
  /** The same controller, beginning on another page. */
  from(start: number): PagesPiece<Name>;
}

function pagesPiece<Name extends string>(names: Name[], start?: number, controller = ''): PagesPiece<Name> {
  const pageSet = (...pages: (Name | number)[]): PageSet => ({
    controller,
    pages: pages.map((page) => (typeof page === 'number' ? page : names.indexOf(page))),
  });
  return Object.assign(pageSet, {
    member: { kind: 'controller', pages: names, ...(start !== undefined && { start }) } as const,
    changes: (changes: Omit<PageDescription, 'controller' | 'visible'>) => ({ controller, ...changes }),
    pictures: (prefix: string, first = 0, last = names.length - 1) => ({
      controller,
      icon: Object.fromEntries(
        names.flatMap((_, i) => (i >= first && i <= last ? [[i, `${prefix}${i}`]] : [])),
      ),
    }),
    from: (page: number) => pagesPiece(names, page, controller),
  });
}

/** A controller: its pages by name, or just how many. */
export function pages<const Names extends string[]>(...names: Names): PagesPiece<Names[number]>;
export function pages(count: number): PagesPiece;
export function pages(...args: string[] | [number]): PagesPiece {
  const [first] = args;
  return pagesPiece(
    typeof first === 'number' ? Array.from({ length: first }, (_, i) => `${i}`) : (args as string[]),
  );
}

export interface MoviePiece {
  (...steps: Step[]): MovieBox;
  readonly member: Member;
}

/** A transition; a layout that gives it no steps gets one that ends at once. */
export const movie: MoviePiece = Object.assign(
  (...steps: Step[]): MovieBox => ({ type: 'movie', steps, place: {} }),
  { member: { kind: 'transition' } as const },
);

/** A second field for a member that bears another name. */
export const same = (as: string): { member: Member } => ({ member: { kind: 'same', as } });

export type AnyPiece = Piece | GroupPiece | PagesPiece | MoviePiece | ReturnType<typeof same>;

/** The piece under a name: what it places is the member of that name. */
export function named<P extends AnyPiece>(pieceOf: P, name: string): P {
  const { member } = pieceOf;
  if (member.kind === 'controller') return pagesPiece(member.pages, member.start, name) as unknown as P;
  if (typeof pieceOf !== 'function') return pieceOf;
  const place = pieceOf as unknown as (...args: unknown[]) => Box;
  return Object.assign((...args: unknown[]) => withName(place(...args), name), { member }) as unknown as P;
}

function withName(box: Box, name: string): Box {
  if (box.type === 'leaf') return { ...box, child: { ...box.child, name } };
  if (box.type === 'group' || box.type === 'movie') return { ...box, name };
  throw new Error(`${name} is a ${box.type}: put it into a group to name it.`);
}
