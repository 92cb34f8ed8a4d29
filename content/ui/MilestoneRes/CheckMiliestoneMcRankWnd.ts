// Which alliance holds each of the famous cities.
import { CMTitleLabel, CommonWindow, ComUnionIcon } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * A city's card, with its three bands placed by numbers that depend on each other: the picture
 * ends at 44 + 108 = 152, and the bottom row begins at 206 - 12 - 44 = 150, so a change to one
 * height needs the others checked. The emblem shows only on the page 'holder'; the name stays in
 * both and grows into the width that is left.
 */
export const MilestoneMCRankAwardCell = component(
  'z54snm',
  {
    headType: pages('picture', 'holder'),
    cityNameStr: text,
    gangName: text,
    loadIcon: loader,
    gangImgLoader: ComUnionIcon,
  },
  (m) =>
    stack(
      { w: 278, h: 206 },
      picture('CommonRes/row')(FILL),
      m.cityNameStr({ style: 'heading', size: 24, at: 'center', left: 12, right: 12, top: 8 }),
      m.loadIcon({ w: 170, h: 108, top: 44 }),
      row(
        { left: 14, right: 14, bottom: 12, h: 44, gap: GAP.tight, closes: true },
        m.gangImgLoader({ w: 44, h: 44, show: m.headType('holder') }),
        m.gangName({ style: 'small', grow: true, at: 'center' }),
      ),
    ),
);

/**
 * The list's height fits two rows of cards exactly, 206 + 14 + 206 = 426, and its width two
 * columns, 278 + 14 + 278 = 570 of 572. With followHeight the cell goes by the list's height, so a
 * group needn't have exactly four cities.
 */
export const MilestoneMCRankCell = component(
  'z54snn',
  { titleCell: CMTitleLabel, list: list(MilestoneMCRankAwardCell) },
  (m) =>
    column(
      { w: 572, gap: GAP.near },
      m.titleCell({ align: 'center' }),
      m.list({ layout: 'grid', columns: 2, gap: 14, h: 426, selection: 'none' }),
    ),
  { followHeight: 'list' },
);

/**
 * A list within a list: each row of txList is a titled group with its own grid, and both levels
 * turn selection off.
 */
export const CheckMiliestoneMcRankWnd = component(
  'z54snl',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    txList: list(MilestoneMCRankCell),
    desStr_0: text,
    noDataDes: text,
  },
  (m) =>
    dialog(
      { h: 1120, frame: m.comWindow, behind: m.bgMask() },
      m.desStr_0({ lines: 2, middle: true, at: 'center' }),
      listPanel(m.txList, { selection: 'none', gap: GAP.far }, emptyText(m.noDataDes)),
    ),
);
