// VIP: the player's level, what each level allows, and its two gifts.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComAwardIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComRedDot,
  line,
} from '../CommonRes';
import {
  button,
  card,
  column,
  component,
  drawing,
  FILL,
  fullScreen,
  GAP,
  inPanel,
  list,
  loader,
  pages,
  picture,
  row,
  SCENE,
  stack,
  text,
} from '../form';

/** Page 1 stands out: it's better than at the level below. */
export const vipCell = component('fs76k', { hideType: pages(4), nameLabel: text }, (m) =>
  line(
    { w: 630, h: 42 },
    picture('CommonRes/star')({ w: 28, h: 28 }),
    m.nameLabel({ style: 'light', size: 24, grow: true, by: m.hideType.changes({ color: { 1: 0xffd873 } }) }),
  ),
);

/**
 * The icon is inset by 12 on each side, which leaves it 72 of the 96. The red dot stands out of
 * the corner by 6 and shows on page "on" alone.
 */
export const vipDayGetBtn = button(
  '7v24y1o',
  { ShowRedDot: pages('off', 'on'), redDot: ComRedDot, loadIcon: loader },
  (m) =>
    stack(
      { w: 96, h: 96 },
      picture('CommonRes/dark')(FILL),
      m.loadIcon({ ...FILL, left: 12, right: 12, top: 12, bottom: 12 }),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    ),
);

/**
 * Both rows with an amount take this, so they stay equally high.
 */
const PRICE = { h: 34, gap: GAP.tight, justify: 'center' } as const;
/**
 * The same icon size in both rows, next to labels and amounts that are each 92 wide, puts the two
 * amounts exactly below each other. Changing a width in one row alone would shift them apart, as
 * the rows are centred.
 */
const SIGN = { w: 28, h: 28 } as const;

/**
 * The grid gives each of its two columns (230 - 22) / 2 = 104, and two rows of 104 with the gap of
 * 10 take 218 of its height of 220, so four awards fit. The upper amount is struck through by a
 * drawn bar, which follows it in the stack in order to lie over it; the bar is 58 wide whatever
 * the text says. The lower amount has the larger style and no bar.
 */
export const vipGiftCell = component(
  '11q5y1d',
  {
    giftType: pages('level', 'day'),
    ShowRedDot: pages('off', 'on'),
    buyBtn: ButtonBig,
    iconCheck: ButtonSmall,
    shiJiaIcon: loader,
    xianJiaIcon: loader,
    vipLv: text,
    desStr: text,
    shiJiaValue: text,
    xianJiaValue: text,
    desStr_2: text,
    lstAwards: list(ComAwardIcon),
  },
  (m) =>
    card(
      { w: 322, h: 412 },
      m.vipLv({ style: 'heading', size: 24, at: 'center' }),
      m.lstAwards({ layout: 'grid', columns: 2, gap: 22, rowGap: 10, h: 220, w: 230, selection: 'none' }),
      row(
        PRICE,
        m.desStr({ style: 'small', w: 92, at: 'right' }),
        m.shiJiaIcon(SIGN),
        stack(
          { w: 92, h: 30 },
          m.shiJiaValue({ style: 'small', ...FILL }),
          drawing({ left: -2, w: 58, h: 2, fill: 0x8a3020 }),
        ),
      ),
      row(
        PRICE,
        m.desStr_2({ style: 'small', w: 92, at: 'right' }),
        m.xianJiaIcon(SIGN),
        m.xianJiaValue({ style: 'heading', size: 24, w: 92 }),
      ),
      row(
        { h: 66, gap: GAP.tight, justify: 'center' },
        m.buyBtn({ w: 168, h: 66, purpose: 'pay' }),
        m.iconCheck({ w: 116, h: 66, title: '@vip.contents' }),
      ),
    ),
);

/**
 * From top to bottom: the header with level, progress and shop buttons, the row that leafs through
 * levels, what the level allows, and the gifts. Both arrows are the same kind of button, so the
 * left one has to start on page 2 of Arrow to differ from the right one. The gift list is exactly
 * as wide as two cards and their gap, 322 + 26 + 322 = 670, and as high as one card, 412; resize
 * it together with vipGiftCell. In the header, the progress row ends at 118 + 36 = 154 and the
 * buttons start at 250 - 18 - 68 = 164.
 */
export const VipMainWnd = component(
  'fs760',
  {
    titleBg: CommonFullScreenWnd,
    loadTopBg: loader,
    loadBg: loader,
    loadBg_2: loader,
    vipList: list(vipCell),
    vipProgress: CommGreenBar,
    vipIcon: loader,
    vipShopBtn: ButtonSmall,
    rechargeBtn: ButtonSmall,
    giftList: list(vipGiftCell),
    rightIcon: BtnNext_2,
    leftIcon: BtnNext_2,
    hitLabel1: text,
    hitLabel2: text,
    titleLabel: text,
    desStr: text,
    desStr_2: text,
    dayGetBtn: vipDayGetBtn,
  },
  (m) =>
    fullScreen(
      m.titleBg,
      stack(
        { h: 250 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadTopBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.vipIcon({ left: 22, top: 20, w: 84, h: 84 }),
        column(
          { left: 120, top: 20, w: 340, gap: 4 },
          m.hitLabel1({ style: 'title' }),
          m.hitLabel2({ style: 'light' }),
        ),
        row(
          { left: 24, top: 118, w: 440, gap: GAP.near, h: 36 },
          m.desStr_2({ style: 'light', w: 110 }),
          m.vipProgress({ grow: true, h: 34 }),
        ),
        row(
          { left: 24, bottom: 18, h: 68, gap: GAP.near },
          m.rechargeBtn({ w: 214, purpose: 'pay' }),
          m.vipShopBtn({ w: 214 }),
        ),
        m.dayGetBtn({ right: 24, bottom: 20 }),
      ),
      row(
        { h: 64, gap: GAP.near },
        m.leftIcon({ start: { Arrow: 2 } }),
        m.titleLabel({ style: 'heading', size: 30, at: 'center', grow: true }),
        m.rightIcon,
      ),
      stack(
        { h: 350 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10 }),
        inPanel(m.vipList, { gap: 2, selection: 'none' }),
      ),
      m.desStr({ style: 'heading', at: 'center' }),
      stack(
        { h: 412 },
        m.loadBg_2(FILL),
        row(
          { ...FILL, justify: 'center' },
          m.giftList({ layout: 'row', gap: 26, w: 670, h: 412, rowsAt: 'center', selection: 'none' }),
        ),
      ),
    ),
);
