// The whole journey: ten places, one after the other up the road.
import { LAND, places } from '../../journey/roads';
import { CloseButton, ComRedDot } from '../CommonRes';
import { button, component, FILL, loader, mask, pages, picture, SCREEN, stack, text, title } from '../form';

/**
 * A tall painted land carries ten places, each a small picture with a button under it, and a
 * framed window shows it through a scrolling cell. Both the picture and the button are laid out
 * from the same point in places, so moving a point moves the two together. The sizes here give the
 * half widths that centre them on it.
 */
const PLACE = { w: 260, h: 220 } as const;
/**
 * Serves twice: as the size of the button itself and, halved, to centre the button on its place. A
 * new width therefore keeps the sign centred.
 */
const SIGN = { w: 250, h: 68 } as const;

/**
 * One ribbon shows for each state, and the lock joins the dark one. The lock reaches from 10 to
 * 40, so the title starts at 42 to stay clear of it; these insets must come after FILL, or FILL
 * would win.
 */
export const ChapterBtn = button(
  'u158f',
  { curState: pages('locked', 'taken', 'current'), ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  ({ curState, ShowRedDot, redDot }) =>
    stack(
      SIGN,
      picture('CommonRes/dark')({ ...FILL, show: curState('locked') }),
      picture('CommonRes/ribbonBlue')({ ...FILL, show: curState('taken') }),
      picture('CommonRes/ribbon')({ ...FILL, show: curState('current') }),
      picture('CommonRes/lock')({ w: 30, h: 30, left: 10, show: curState('locked') }),
      title({
        style: 'number',
        size: 22,
        at: 'center',
        lines: 2,
        middle: true,
        ...FILL,
        left: 42,
        right: 42,
      }),
      redDot({ right: 2, top: -6, show: ShowRedDot('on') }),
    ),
);

/**
 * For a place at 400, 600 the picture starts at 270, 426 and ends at 646, while its button starts
 * at 275, 636, so they overlap by 10. The pictures take no touches. The casts only satisfy the
 * type checker: an eleventh place would ask for loadMinBg_10, which the record does not have, and
 * the call would fail.
 */
export const ChapterCell = component(
  'u158h',
  {
    loadBg: loader,
    loadMinBg_0: loader,
    loadMinBg_1: loader,
    loadMinBg_2: loader,
    loadMinBg_3: loader,
    loadMinBg_4: loader,
    loadMinBg_5: loader,
    loadMinBg_6: loader,
    loadMinBg_7: loader,
    loadMinBg_8: loader,
    loadMinBg_9: loader,
    chapterBtn_0: ChapterBtn,
    chapterBtn_1: ChapterBtn,
    chapterBtn_2: ChapterBtn,
    chapterBtn_3: ChapterBtn,
    chapterBtn_4: ChapterBtn,
    chapterBtn_5: ChapterBtn,
    chapterBtn_6: ChapterBtn,
    chapterBtn_7: ChapterBtn,
    chapterBtn_8: ChapterBtn,
    chapterBtn_9: ChapterBtn,
  },
  (m) =>
    stack(
      { w: LAND.w, h: 1080 },
      m.loadBg({ left: 0, top: 0, w: LAND.w, h: LAND.h, turns: true }),
      ...places.map(([x, y], i) =>
        m[`loadMinBg_${i}` as 'loadMinBg_0']({
          ...PLACE,
          left: x - PLACE.w / 2,
          top: y - PLACE.h + 46,
          untouchable: true,
        }),
      ),
      ...places.map(([x, y], i) =>
        m[`chapterBtn_${i}` as 'chapterBtn_0']({ left: x - SIGN.w / 2, top: y + 36 }),
      ),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * The land is pinned to the panel on all four sides, so its size follows the panel. Title plate,
 * title and close button come after it and stay on top while it scrolls.
 */
export const ChapterWnd = component(
  'dj3f2g',
  { sprMask: mask, chatperCell: ChapterCell, closeBtn: CloseButton, title: text },
  (m) =>
    stack(
      SCREEN,
      m.sprMask,
      stack(
        { left: 10, right: 10, top: 70, bottom: 60 },
        picture('CommonRes/panel')(FILL),
        m.chatperCell({ left: 20, right: 20, top: 34, bottom: 26 }),
        picture('CommonRes/title')({ w: 440, h: 72, top: -22 }),
        m.title({ style: 'title', at: 'center', w: 300, top: -8 }),
        m.closeBtn({ right: -4, top: -16 }),
      ),
    ),
);
