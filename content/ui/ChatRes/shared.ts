// How a message stands in the chat: the head of who says it, his name above, and a bubble. Others stand at the left, the
// player himself at the right.
import { type ComPlayerHeadIcon, ComServerTitle } from '../CommonRes';
import {
  type Box,
  component,
  FILL,
  loader,
  type PagesPiece,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/**
 * Gives the message cells of the chat their common frame. A cell passes its members, the size of
 * its bubble and the content for both speakers to message(), which lays out both sides in one box
 * and shows one of them by stateControl. The name cells of both sides come from nameLine(), in
 * mirrored order. The measures build on each other: the head and the name line decide where a
 * bubble starts, and that decides how much room is left.
 */
export const WIDTH = 660;
const HEAD = 92;
/** Two lines, for long names. */
const NAME = 42;
/** Where bubbles begin: beside the head, below the name. */
export const BUBBLE = { side: HEAD + 16, top: NAME + 6, bottom: 6 } as const;
/**
 * 660 - 108 - 24 = 528. The name line uses it up exactly: 26 + 196 + 178 + 110 and three gaps of
 * 6, so widening one part takes room from another.
 */
const ROOM = WIDTH - BUBBLE.side - 24;

export const SPEAKER = pages('other', 'self');

/**
 * 'unknown' has no icon: nameLine() hides the whole sign for it.
 */
const sexes = pages('man', 'woman', 'unknown');

/**
 * unused is the cell's loadIcon, kept at 1 by 1 in the corner, outside the row, so that it takes
 * no room there.
 */
const nameLine = (
  m: { SexControl: typeof sexes; ShowServer: PagesPiece; serverTitleCell: typeof ComServerTitle },
  sign: Piece<{ w: number; h: number }>,
  name: Piece<TextOptions>,
  more: Piece<TextOptions>,
  unused: Part,
  justify: 'start' | 'end',
): Box => {
  const icon = (page: 'man' | 'woman'): Box =>
    picture(`CommonRes/${page}`)({ w: 26, h: 26, show: m.SexControl(page) });
  const parts: Part[] = [
    stack(
      { w: 26, h: 26, show: m.SexControl('man', 'woman') },
      sign({ w: 26, h: 26 }),
      icon('man'),
      icon('woman'),
    ),
    name({ style: 'light', size: 22, lineSpacing: 2, w: 196, h: NAME, color: 0xffd873 }),
    // A level, mostly with a region.
    more({ style: 'light', size: 22, w: 178, h: NAME }),
    m.serverTitleCell({ w: 110, h: NAME, show: m.ShowServer(1) }),
  ];
  // toReversed() returns a new array. At the right the sign comes last, nearest the head, as it
  // comes first at the left.
  const ordered = justify === 'end' ? parts.toReversed() : parts;
  return stack({ w: ROOM, h: NAME }, unused, row({ ...FILL, gap: 6, justify, closes: true }, ...ordered));
};

export const RightChatNameCell = component(
  'nba71j',
  {
    SexControl: sexes,
    ShowServer: pages(2),
    serverTitleCell: ComServerTitle,
    sexSelf: loader,
    txtOwn: text,
    txtOwnEx: text,
    loadIcon: loader,
  },
  (m) => nameLine(m, m.sexSelf, m.txtOwn, m.txtOwnEx, m.loadIcon({ w: 1, h: 1, left: 0, top: 0 }), 'end'),
);

export const LeftChatNameCell = component(
  'vbw41i',
  {
    SexControl: sexes,
    ShowServer: pages(2),
    serverTitleCell: ComServerTitle,
    sexOther: loader,
    loadIcon: loader,
    txtOthers: text,
    txtOthersEx: text,
  },
  (m) =>
    nameLine(m, m.sexOther, m.txtOthers, m.txtOthersEx, m.loadIcon({ w: 1, h: 1, left: 0, top: 0 }), 'start'),
);

/**
 * What a cell must declare, under these very names, to be passed to message().
 */
interface Message {
  stateControl: typeof SPEAKER;
  ownTalkBg: typeof loader;
  othersTalkBg: typeof loader;
  ownNameCell: typeof RightChatNameCell;
  otherNameCell: typeof LeftChatNameCell;
  btnOwerIcon: typeof ComPlayerHeadIcon;
  btnOtherIcon: typeof ComPlayerHeadIcon;
}

/** `others` and `own` are what the bubble holds, placed inside it; `w` and `h` its size. */
export function message(m: Message, { w, h }: { w: number; h: number }, others: Part[], own: Part[]): Box {
  // One function serves both sides: edge is the key that measures from the left or the right, so
  // the two mirror each other. The name cells differ in type, hence the casts, but take the same
  // placing options. The ground goes before the content, which lies over it.
  const side = (
    edge: 'left' | 'right',
    speaker: 'other' | 'self',
    [head, name, ground]: [Piece<object>, Piece<object>, Part],
    inside: Part[],
  ): Box =>
    stack(
      { ...FILL, show: m.stateControl(speaker) },
      (head as typeof ComPlayerHeadIcon)({ w: HEAD, h: HEAD, top: 4, [edge]: 2 }),
      (name as typeof LeftChatNameCell)({ top: 0, [edge]: BUBBLE.side + 4 }),
      stack({ w, h, top: BUBBLE.top, [edge]: BUBBLE.side }, ground, ...inside),
    );
  // The height has to hold the head as well as the bubble. A bubble of 40 would need 48 + 40 + 6 =
  // 94, so the head's 92 + 8 = 100 wins; one of 124 gives 178.
  return stack(
    { w: WIDTH, h: Math.max(HEAD + 8, BUBBLE.top + h + BUBBLE.bottom) },
    side(
      'left',
      'other',
      [m.btnOtherIcon, m.otherNameCell, m.othersTalkBg({ ...FILL, url: 'ui://ChatRes/bubble' })],
      others,
    ),
    side(
      'right',
      'self',
      [m.btnOwerIcon, m.ownNameCell, m.ownTalkBg({ ...FILL, url: 'ui://ChatRes/bubbleOwn' })],
      own,
    ),
  );
}
