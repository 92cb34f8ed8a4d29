// What lines of the nine cards win: the best above, then one tier after the other.
import { CMTitleLabel, ComAwardIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  SCENE,
  stack,
  text,
} from '../form';
import { HeroKeepLookIconCell } from './shared';

/**
 * Shows the best prize in a banner and the tiers in a list below it. A row of that list has two
 * forms, a title or three icons with their awards, so one list can hold headings and prizes in a
 * single order. Banner and rows both put the icons first and the awards at the right, with icons
 * of 96 above and of 78 in the rows.
 */
const SMALL = { w: 78, h: 78 } as const;

/**
 * Both forms lie in the same box and ViewModel shows one of them, so a title takes the same 132 in
 * height as a prize.
 */
export const HeroKeepAwardCell = component(
  'jlr2rn',
  {
    ViewModel: pages('title', 'prize'),
    icon_3: HeroKeepLookIconCell,
    icon_2: HeroKeepLookIconCell,
    icon_1: HeroKeepLookIconCell,
    lstAwards: list(ComAwardIcon),
    txtTitle: CMTitleLabel,
  },
  (m) =>
    stack(
      { w: 572, h: 132 },
      m.txtTitle({ show: m.ViewModel('title') }),
      stack(
        { ...FILL, show: m.ViewModel('prize') },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: GAP.tight },
          m.icon_1(SMALL),
          m.icon_2(SMALL),
          m.icon_3(SMALL),
          m.lstAwards({
            grow: true,
            h: 108,
            align: 'center',
            layout: 'row',
            gap: 12,
            rowsAt: 'right',
            selection: 'none',
          }),
        ),
      ),
    ),
);

/**
 * The icons stand in the order in which the row names them, T1 to T3, whatever the order of
 * declaration. The title keeps its own height and the row grows into the rest of the banner.
 */
export const HeroKeepAwardViewPanel = component(
  'jlr2rm',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    topLoader: loader,
    lstRank: list(HeroKeepAwardCell),
    iconT2: HeroKeepLookIconCell,
    iconT3: HeroKeepLookIconCell,
    iconT1: HeroKeepLookIconCell,
    lstAwards: list(ComAwardIcon),
    txtTitle: text,
  },
  (m) =>
    dialog(
      { h: 1060, frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 200 },
        m.topLoader({ ...FILL, ...SCENE }),
        column(
          { ...FILL, left: 20, right: 20, top: 12, bottom: 14, gap: GAP.near },
          m.txtTitle({ style: 'number', size: 28, at: 'center' }),
          row(
            { grow: true, gap: GAP.near },
            m.iconT1({ w: 96, h: 96 }),
            m.iconT2({ w: 96, h: 96 }),
            m.iconT3({ w: 96, h: 96 }),
            m.lstAwards({
              grow: true,
              h: 108,
              align: 'center',
              layout: 'row',
              gap: 12,
              rowsAt: 'right',
              selection: 'none',
            }),
          ),
        ),
      ),
      listPanel(m.lstRank, { selection: 'none' }),
    ),
);
