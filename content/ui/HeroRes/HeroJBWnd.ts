// Heroes who belong together, and what the player gains by having them.
import { CMTitleLabel, ComHeroIconSmall, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  fullScreen,
  list,
  listPanel,
  picture,
  richText,
  stack,
  text,
} from '../form';

/**
 * The picture fills the whole 660 by 330 cell and comes first, so the column lies on top of it.
 * Insets of 16 and 14 leave 300 of the height; the list and two gaps of 10 take 186, so title and
 * text share 114.
 */
export const HeroJBCell = component(
  'tan0wk',
  { titleCell: CMTitleLabel, heroList: list(ComHeroIconSmall), desStr: richText },
  (m) =>
    stack(
      { w: 660, h: 330 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 20, right: 20, top: 16, bottom: 14, gap: 10 },
        m.titleCell({ align: 'center', start: { bgType: 1 } }),
        m.heroList({ layout: 'row', h: 166, gap: 40, selection: 'none' }),
        m.desStr({ lines: 2, at: 'center' }),
      ),
    ),
);

/**
 * The list repeats HeroJBCell, and selection is off both here and in the cell's own hero list.
 */
export const HeroJBWnd = component(
  'q8759w',
  { comPanel: CommonFullScreenWnd, tabList: list(TabButton), list: list(HeroJBCell), getNumStr: text },
  (m) =>
    fullScreen(
      m.comPanel,
      m.tabList({ layout: 'row', h: 66, gap: 6 }),
      m.getNumStr({ style: 'heading', size: 24, at: 'center' }),
      listPanel(m.list, { selection: 'none' }),
    ),
);
