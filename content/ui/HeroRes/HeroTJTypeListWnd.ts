// The catalogue: a card for each kind of hero.
import { ButtonBig, CommonFullScreenWnd } from '../CommonRes';
import {
  column,
  component,
  FILL,
  fullScreen,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Draws the catalogue as a full-screen list of wide cards, each with a picture, three texts and
 * two buttons. The list in HeroTJTypeListWnd makes its entries from HeroTJTypeListCell, so the
 * look of a card is changed there and the window only frames it. In a card the picture is inset by
 * 10, which leaves the panel visible as a border, and the medal depends on the IsBought page
 * alone.
 */
export const HeroTJTypeListCell = component(
  'wmfpgl',
  {
    isBuyIcon: picture('CommonRes/medal1'),
    loadBg: loader,
    checkAwardBtn: ButtonBig,
    checkInfo: ButtonBig,
    titleStr: text,
    hasHeroNumStr: text,
    hasStarNumStr: text,
    IsBought: pages('no', 'yes'),
  },
  (m) =>
    stack(
      { w: 660, h: 320 },
      picture('CommonRes/nightPanel')(FILL),
      m.loadBg({ left: 10, right: 10, top: 10, bottom: 10, fill: 'cover' }),
      column(
        { left: 30, top: 28, w: 320, gap: 8 },
        m.titleStr({ style: 'title', size: 30 }),
        m.hasHeroNumStr({ style: 'light', size: 24 }),
        m.hasStarNumStr({ style: 'light', size: 24 }),
      ),
      m.isBuyIcon({ right: 30, top: 24, show: m.IsBought('yes') }),
      row(
        { left: 20, right: 20, bottom: 20, h: 76, gap: 24, justify: 'center' },
        m.checkInfo({ purpose: 'other' }),
        m.checkAwardBtn({ purpose: 'main' }),
      ),
    ),
);

/**
 * getNumStr keeps room for two lines above the list, and the list selects nothing, so taps matter
 * only on the buttons within a card.
 */
export const HeroTJTypeListWnd = component(
  'wmfpgk',
  { comPanel: CommonFullScreenWnd, list: list(HeroTJTypeListCell), getNumStr: text },
  (m) =>
    fullScreen(
      m.comPanel,
      m.getNumStr({ style: 'heading', size: 24, lines: 2, at: 'center' }),
      listPanel(m.list, { selection: 'none', gap: 14 }),
    ),
);
