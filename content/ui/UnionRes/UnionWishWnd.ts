// Members wish for fragments of their heroes, and grant each other's wishes.
import {
  ButtonBig,
  ButtonSmall,
  ComHeroIcon,
  ComItemIcon,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  TabButton,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  drawing,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  onSilk,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';

/**
 * Lays out the window for wishing and granting, with a cell for each wish and a line of four
 * heroes. tabType switches between the hero lines with their two buttons and the list of wishes.
 * In a wish cell isMy does two things: on me it tints the row, and on other it offers the button,
 * so nobody gets a button on their own wish.
 */
export const UnionWishCell = component(
  'tao6hu',
  {
    isMy: pages('other', 'me'),
    headIcon: ComPlayerHeadIcon,
    itemIcon: ComItemIcon,
    btn: ButtonBig,
    playerName: text,
    playerLv: text,
  },
  (m) =>
    stack(
      { w: 650, h: 136 },
      picture('CommonRes/row')(FILL),
      drawing({
        ...FILL,
        left: 8,
        right: 8,
        top: 8,
        bottom: 10,
        fill: 0xe2ad55,
        fillAlpha: 0.25,
        show: m.isMy('me'),
      }),
      row(
        { ...FILL, left: 18, right: 18, bottom: 6, gap: GAP.near },
        m.headIcon({ w: 92, h: 92 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.playerName({ style: 'heading', size: 26 }),
          m.playerLv({ style: 'small' }),
        ),
        m.itemIcon,
        m.btn({ w: 160, purpose: 'yes', show: m.isMy('other') }),
      ),
    ),
);

/**
 * Four cards of 150 and three gaps of 13 make 639, which just fits the line's 640.
 */
const CARD = { w: 150, h: 191 } as const;

/**
 * The icons are declared from 4 down to 1 but placed from 1 to 4, so heroIcon1 is the leftmost. A
 * line has four fixed slots; the layout has no condition that hides an unused one.
 */
export const UnionWishHeroLine = component(
  'kt8f1r1',
  { heroIcon4: ComHeroIcon, heroIcon3: ComHeroIcon, heroIcon2: ComHeroIcon, heroIcon1: ComHeroIcon },
  (m) =>
    row(
      { w: 640, h: 198, gap: 13 },
      m.heroIcon1(CARD),
      m.heroIcon2(CARD),
      m.heroIcon3(CARD),
      m.heroIcon4(CARD),
    ),
);

/**
 * The two columns fill the same area, one for each page of tabType. hasAny belongs to the wish
 * list alone, where no brings up noDateStr. loadArmature comes after the full screen so that it
 * lies above it; it is only 2 by 2 in the top left corner, and untouchable so that it takes no
 * touches from the window below.
 */
export const UnionWishWnd = component(
  'tao6hq',
  {
    tabType: pages('wish', 'well'),
    hasAny: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    tabList: list(TabButton),
    heroList: list(UnionWishHeroLine),
    buyWeekBtn: ButtonSmall,
    wishBtn: ButtonSmall,
    desStr: text,
    imgBgLoader: loader,
    wishList: list(UnionWishCell),
    noDateStr: text,
    titleStr: text,
    hasNumStr: text,
    loadArmature: place,
  },
  (m) =>
    stack(
      fullScreen(
        onSilk(m.comWindow),
        stack(
          { h: 170 },
          m.imgBgLoader({ ...FILL, fill: 'cover' }),
          m.titleStr({ style: 'title', size: 40, at: 'center', ...FILL }),
        ),
        m.tabList({ layout: 'row', h: 66, gap: GAP.tight, selection: 'single' }),
        stack(
          { grow: true },
          column(
            { ...FILL, gap: GAP.near, show: m.tabType('wish') },
            listPanel(m.heroList),
            m.desStr({ style: 'light', at: 'center' }),
            actions(
              m.buyWeekBtn({ w: 240, h: 76, purpose: 'pay' }),
              m.wishBtn({ w: 240, h: 76, purpose: 'main' }),
            ),
          ),
          column(
            { ...FILL, gap: GAP.near, show: m.tabType('well') },
            m.hasNumStr({ style: 'light', at: 'center' }),
            listPanel(m.wishList, {}, emptyText(m.noDateStr, m.hasAny('no'))),
          ),
        ),
      ),
      m.loadArmature({ w: 2, h: 2, left: 0, top: 0, untouchable: true }),
    ),
);
