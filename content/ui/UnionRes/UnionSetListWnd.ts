// What a member can set, look up or leave: a short list over the hub.
import { ComRedDot } from '../CommonRes';
import {
  button,
  component,
  dialog,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  title,
} from '../form';

/**
 * Lays out one entry and the dialog that lists such entries, each with a picture, a title and a
 * red dot hanging 4 past its top right corner.
 */
export const UnionSetBtn = button('kljg1e', { btnType: pages(13), loadImg: loader, redDot: ComRedDot }, (m) =>
  stack(
    { w: 380, h: 84 },
    picture('CommonRes/row')(FILL),
    row(
      { ...FILL, left: 20, right: 20, gap: 16 },
      m.loadImg({ w: 56, h: 56 }),
      title({ style: 'heading', grow: true }),
    ),
    m.redDot({ right: -4, top: -4 }),
  ),
);

/**
 * With 30 kept free on both sides, the 440 wide dialog leaves 380, just the width of an entry;
 * change these numbers together.
 */
export const UnionSetListWnd = component(
  'fr4e18',
  { posType: pages('', '', 'settings', 'members'), sprMask: mask, list: list(UnionSetBtn) },
  (m) =>
    dialog(
      {
        w: 440,
        h: 760,
        frame: picture('CommonRes/nightPanel'),
        behind: m.sprMask,
        inside: { left: 30, right: 30, top: 34, bottom: 34 },
      },
      m.list({ grow: true, rowsAt: 'center' }),
    ),
);
