// The card for life: its privileges, and the button that buys it or claims the day's gift.
import { ButtonBig, ComAnimotionAndImgCell } from '../CommonRes';
import {
  card,
  column,
  component,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  picture,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';
import { PAGE } from './shared';

/**
 * The text has a fixed height of 62 for its two lines and is centred in it, so that a short text
 * doesn't move the picture above and the cards of a row stay alike. The icon follows its
 * background in the stack to lie over it.
 */
export const LifeCardAwardCell = component(
  'hgsd1i',
  { loadBg: loader, loadIcon: loader, desStr: text },
  (m) =>
    card(
      { w: 206, h: 216 },
      stack({ h: 110 }, m.loadBg({ w: 110, h: 110 }), m.loadIcon({ w: 88, h: 88 })),
      m.desStr({ style: 'heading', size: 22, lines: 2, middle: true, at: 'center', h: 62 }),
    ),
);

/**
 * Three cards side by side take 3 * 206 + 2 * 12 = 642 of the page's 694, so a wider card or gap
 * has little room. The panel grows between the fixed picture and the row of the button. The five
 * spare pictures have no place in the layout.
 */
export const LifeCardCell = component(
  'g97y13',
  {
    loadIcon: spare(loader),
    loadTitle: spare(loader),
    loadTitle_2: spare(loader),
    loadBg_2: spare(loader),
    loadDes: spare(loader),
    loadBg: loader,
    txtTitle: text,
    comAnimotionAndImgCell: ComAnimotionAndImgCell,
    buyBtn: ButtonBig,
    list: list(LifeCardAwardCell),
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      stack(
        { h: 360 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.txtTitle({ style: 'title', size: 44, left: 34, top: 34, w: 330 }),
        m.comAnimotionAndImgCell({ left: 110, bottom: 40 }),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.list, { layout: 'grid', columns: 3, gap: 12, rowGap: 14, top: 24, selection: 'none' }),
      ),
      row({ h: 84, justify: 'center' }, m.buyBtn({ w: 360, h: 80, purpose: 'pay' })),
    ),
);
