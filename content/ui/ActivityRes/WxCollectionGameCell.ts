// How to keep the game among one's favourites, step by step.
import { ComAwardIcon } from '../CommonRes';
import { column, component, FILL, GAP, list, loader, picture, row, sheetPage, stack, text } from '../form';
import { poster } from './poster';

/**
 * Builds a page that explains something in five numbered steps, under a poster and a shelf of
 * awards. A step is a row with its number, a title with a description, and a picture at the end.
 * The number and the picture have fixed widths of 60 and 72, and the texts take the rest, so the
 * steps line up below each other.
 */
export const CollectionIconCell = component(
  'bggug2',
  { loadIcon: loader, stepStr: text, titleStr: text, desStr: text },
  (m) =>
    stack(
      { w: 694, h: 112 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 24, right: 24, bottom: 6, gap: GAP.far },
        m.stepStr({ style: 'number', size: 44, at: 'center', w: 60 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.titleStr({ style: 'heading', size: 26 }),
          m.desStr({ style: 'small' }),
        ),
        m.loadIcon({ w: 72, h: 72, align: 'center' }),
      ),
    ),
);

/**
 * The steps are five members of their own and not a list, so their number is fixed: a sixth needs
 * both a member and a line in the layout. They alone take 5 × 112 = 560 of the height, the poster
 * and the awards another 356, before any gaps. The awards lie in a row on a dark ground of 140.
 */
export const WxCollectionGameCell = component(
  'y7eson',
  {
    loadBg: loader,
    awardList: list(ComAwardIcon),
    collectionIconCell_0: CollectionIconCell,
    collectionIconCell_1: CollectionIconCell,
    collectionIconCell_2: CollectionIconCell,
    collectionIconCell_3: CollectionIconCell,
    collectionIconCell_4: CollectionIconCell,
    desStr: text,
  },
  (m) =>
    sheetPage(
      poster({ picture: m.loadBg, h: 216 }, m.desStr({ style: 'light', size: 24, lines: 3 })),
      stack(
        { h: 140 },
        picture('CommonRes/dark')(FILL),
        m.awardList({
          ...FILL,
          left: 16,
          right: 16,
          layout: 'row',
          gap: 24,
          rowsAt: 'center',
          selection: 'none',
        }),
      ),
      m.collectionIconCell_0(),
      m.collectionIconCell_1(),
      m.collectionIconCell_2(),
      m.collectionIconCell_3(),
      m.collectionIconCell_4(),
    ),
);
