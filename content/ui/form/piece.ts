// A piece says what a member of a component is, and places it: `des({ style: 'heading' })`.
import type { ChildDescription, PageDescription } from '#kit/description';
import type { Box, Leaf, Place } from './box';
import type { Definition } from './component';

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

/**
 * A member that code may know by name, and that has no place in our layout: it stands hidden in the corner. It's only
 * named, `loadBg: spare(loader)`.
 */
export const spare = <Options extends Look>(look: Piece<Options>): Piece<Options> =>
  Object.assign((options?: Options) => look(options), { member: look.member, isSpare: true });

export const isSpare = (look: object): look is Piece<Look> => 'isSpare' in look;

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

export function piece<Options extends Place>(
  member: Member,
  place: (options: Options) => Box,
): Piece<Options> {
  return Object.assign((options: Options = {} as Options) => place(options), { member });
}

/** One thing on the screen; `extras` is what its kind needs, `size` what it wants to be. */
export function leaf(
  kind: ChildDescription['kind'],
  options: Look,
  extras: Omit<ChildDescription, 'kind' | 'x' | 'y'>,
  size: Pick<Leaf, 'width' | 'height' | 'stretches' | 'isButton' | 'hangs' | 'scrolls'>,
): Leaf {
  const { alpha, rotation, scale, centred, hidden, untouchable, grayed, by, ...place } = options;
  const turns = centred || rotation !== undefined || scale !== undefined;
  return {
    type: 'leaf',
    place,
    ...size,
    ...(by && { changes: [by].flat() }),
    child: {
      kind,
      ...(alpha !== undefined && { alpha }),
      ...(rotation !== undefined && { rotation }),
      ...(scale !== undefined && { scale: [scale, scale] }),
      ...(turns && { pivot: [0.5, 0.5] }),
      ...(hidden && { visible: false }),
      ...(untouchable && { touchable: false }),
      ...(grayed && { grayed }),
      ...extras,
    },
  };
}

/** Parts the options of these names, where they are given, from the others. */
export function take<T extends object, K extends keyof T>(options: T, names: K[]): [Pick<T, K>, Omit<T, K>] {
  const taken: Partial<T> = {};
  const rest = { ...options };
  for (const name of names) {
    if (options[name] !== undefined) taken[name] = options[name];
    delete rest[name];
  }
  return [taken as Pick<T, K>, rest];
}
