// Packs of oracle sticks.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  picture,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * Shows two packs, one above the other, over a mask on the whole screen. Each pack is a box of 640
 * by 320 whose parts are placed by their distance from its edges, later parts lying over earlier
 * ones.
 */
export const DivinationBuyCell = component(
  'fagcu2',
  {
    loadBg: loader,
    loadTex: loader,
    loadIcon: loader,
    loadBox: loader,
    desStr: text,
    list: list(ComItemIcon),
    btn: ButtonBig,
  },
  (m) =>
    stack(
      { w: 640, h: 320 },
      picture('CommonRes/nightPanel')(FILL),
      m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
      m.loadTex({ left: 26, top: 24, w: 60, h: 60 }),
      m.loadIcon({ right: 40, top: 26, w: 130, h: 130 }),
      m.loadBox({ right: 30, top: 100, w: 70, h: 70 }),
      m.desStr({ style: 'title', size: 28, left: 100, top: 24, w: 330, lines: 2 }),
      m.list({ layout: 'row', left: 26, bottom: 26, w: 380, h: 130, gap: 12, selection: 'none' }),
      m.btn({ right: 26, bottom: 30, w: 190, purpose: 'pay' }),
    ),
);

/**
 * The column's 664 is two packs of 320 and 24 for the gap between them, so a pack of another
 * height needs another number here.
 */
export const DivinationBuyWnd = component(
  'heuljb',
  { buyCell_0: DivinationBuyCell, buyCell_1: DivinationBuyCell, btnClose: CloseButton },
  (m) =>
    stack(
      SCREEN,
      mask,
      column({ w: 640, h: 664, gap: GAP.far }, m.buyCell_0, m.buyCell_1),
      m.btnClose({ right: 30, top: 270 }),
    ),
);
