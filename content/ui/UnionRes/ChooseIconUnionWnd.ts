// Chooses an alliance's flag: an emblem and its ground.
import { ButtonBig, ButtonSmall, CommonWindow, ComUnionIcon } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  GAP,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Builds a window with two grids, one of emblems and one of grounds, below a preview of the flag.
 * The two cells share one size and mark themselves through their own IsSelected page, while the
 * window holds the lists, the preview and the buttons. The layout does not link a chosen cell to
 * the preview, so whoever handles the choice has to update iconView as well.
 */
const CELL = { w: 128, h: 112 } as const;
/**
 * Four cells of 128 with three gaps of 16 take 560 across. Two rows of 112 with a row gap of 8
 * take 232, which is the height given to both lists, so a change to CELL or rowGap calls for a new
 * list height too.
 */
const GRID = { layout: 'grid', columns: 4, gap: 16, rowGap: 8 } as const;

/**
 * The selection frame is 112 wide around a picture of 96, so a rim of 8 stays visible on each
 * side.
 */
export const UnionIconColorCell = component(
  'kbvdm2',
  { IsSelected: pages('no', 'yes'), ColorIndex: pages(8), imgLoader: loader },
  (m) =>
    stack(
      CELL,
      m.imgLoader({ w: 96, h: 96 }),
      picture('CommonRes/selected')({ w: 112, h: 112, show: m.IsSelected('yes') }),
    ),
);

/**
 * Differs from the colour cell by a dark plate of 100 behind a smaller picture of 72, which keeps
 * the emblem apart from the panel.
 */
export const UnionIconTopCell = component(
  'kbvdm1',
  { IsSelected: pages('no', 'yes'), imgLoader: loader },
  (m) =>
    stack(
      CELL,
      picture('CommonRes/dark')({ w: 100, h: 100 }),
      m.imgLoader({ w: 72, h: 72 }),
      picture('CommonRes/selected')({ w: 112, h: 112, show: m.IsSelected('yes') }),
    ),
);

export const ChooseIconUnionWnd = component(
  'teggd',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    iconView: ComUnionIcon,
    randomBtn: ButtonSmall,
    sureBtn: ButtonBig,
    lstIcon: list(UnionIconTopCell),
    lstColor: list(UnionIconColorCell),
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      row(
        { gap: GAP.far, h: 148, justify: 'center' },
        m.iconView({ w: 140, h: 140 }),
        column({ w: 220, gap: GAP.near, justify: 'center' }, m.txtInfo_3({ style: 'heading' }), m.randomBtn),
      ),
      m.txtInfo_1({ style: 'heading' }),
      m.lstIcon({ ...GRID, h: 232 }),
      m.txtInfo_2({ style: 'heading' }),
      m.lstColor({ ...GRID, h: 232 }),
      actions(m.sureBtn),
    ),
);
