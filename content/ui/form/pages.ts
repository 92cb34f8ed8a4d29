// Members that aren't seen themselves: controllers with their pages, transitions and groups.
import type { PageDescription } from '#kit/description';
import { type Box, boxOf, type MovieBox, type PageSet, type Part, type Step } from './box';
import type { Member, Piece } from './piece';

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

/** A controller: its pages by name, or just how many. */
export function pages<const Names extends string[]>(...names: Names): PagesPiece<Names[number]>;
export function pages(count: number): PagesPiece;
export function pages(...args: string[] | [number]): PagesPiece {
  const [first] = args;
  const names =
    typeof first === 'number' ? Array.from({ length: first }, (_, i) => `${i}`) : (args as string[]);
  return pagesPiece(names);
}

function pagesPiece<Name extends string>(names: Name[], start?: number, controller = ''): PagesPiece<Name> {
  const pageSet = (...chosen: (Name | number)[]): PageSet => ({
    controller,
    pages: chosen.map((page) => (typeof page === 'number' ? page : names.indexOf(page))),
  });
  return Object.assign(pageSet, {
    member: { kind: 'controller', pages: names, start } as const,
    changes: (changes: Omit<PageDescription, 'controller' | 'visible'>) => ({ controller, ...changes }),
    pictures: (prefix: string, first = 0, last = names.length - 1) => {
      const numbers = names.map((_, page) => page).filter((page) => page >= first && page <= last);
      return { controller, icon: Object.fromEntries(numbers.map((page) => [page, `${prefix}${page}`])) };
    },
    from: (page: number) => pagesPiece(names, page, controller),
  });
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
