// What icons are made of: the slot in the colour of a quality, its numbers, and the frame around what is selected.
import { FILL, type PagesPiece, type Part, pages, picture, stack } from '../form';

export const OFF_ON = pages('off', 'on');
export const QUALITY = pages(7);
export const ICON = { w: 104, h: 104 } as const;
/** Inside the rim. */
export const INSET = { left: 10, right: 10, top: 10, bottom: 10 } as const;

export const slot = (quality: PagesPiece): Part =>
  picture('CommonRes/quality0')({ ...FILL, by: quality.pictures('CommonRes/quality') });

/** Heroes count their qualities one lower than items. */
export const heroSlot = (quality: PagesPiece): Part =>
  picture('CommonRes/quality1')({
    ...FILL,
    by: quality.changes({
      icon: Object.fromEntries([0, 1, 2, 3, 4].map((page) => [page, `CommonRes/quality${page + 1}`])),
    }),
  });

export const selection = (selected: PagesPiece, ...on: number[]): Part =>
  picture('CommonRes/selected')({
    left: -6,
    right: -6,
    top: -6,
    bottom: -6,
    show: selected(...(on.length > 0 ? on : [1])),
  });

/** A number at the foot of an icon, on a shade of its own. */
export const atFoot = (number: Part, show: ReturnType<PagesPiece>): Part =>
  stack({ left: 7, right: 7, bottom: 7, h: 30, show }, picture('CommonRes/footing')(FILL), number);

export const amount = {
  style: 'number',
  size: 22,
  at: 'right',
  left: 2,
  right: 4,
  bottom: 0,
  h: 28,
} as const;
export const level = { style: 'number', size: 22, left: 11, right: 30, top: 7 } as const;
/** Names stand below the slot, outside the icon's own area. */
export const below = {
  style: 'light',
  size: 22,
  at: 'center',
  lines: 2,
  lineSpacing: 1,
  left: -12,
  right: -12,
  bottom: -62,
  h: 58,
  anyGround: true,
} as const;
