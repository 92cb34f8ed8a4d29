// Gift packs for money that stay for a while: a tab for each, and what is in the chosen one.
import { BtnNext_2, ButtonBig, ComAwardIcon, CommonWindow, TabButton } from '../CommonRes';
import {
  card,
  component,
  dialog,
  FILL,
  GAP,
  list,
  loader,
  mask,
  picture,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lays out a dialog from the top down: a tab for each pack, a banner, a line for the time, a line
 * for the price, a grid with the contents, the total and the button to buy. Each thing in a pack
 * is one card with its icon, its name and its count.
 */
export const HeroGiftCell = component(
  '8khriu',
  { awrdIcon: ComAwardIcon, txtTitle: text, txtCount: text },
  (m) =>
    card(
      { w: 192, h: 226 },
      m.awrdIcon({ align: 'center' }),
      m.txtTitle({ size: 22, lines: 2, at: 'center', middle: true }),
      m.txtCount({ style: 'number', at: 'center' }),
    ),
);

/**
 * One size for the picture beside the price and the one beside the total.
 */
const JADE = { w: 40, h: 40 } as const;
/**
 * Shared by the two amounts. The price spreads it and then sets w to 70, which works only because
 * w comes after the spread.
 */
const amount = { style: 'heading', w: 110 } as const;

/**
 * The grid is 230 high and a card 226, so one row of three cards is in view at a time.
 */
export const HeroGiftActivityPanel = component(
  '8khrim',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    adImage: loader,
    loadTxt: loader,
    loadDisIcon: loader,
    btnBuy: ButtonBig,
    desStr_0: text,
    desStr_1: text,
    txtMoney: text,
    txtTime: text,
    txt: text,
    txtTotal: text,
    lstAwards: list(HeroGiftCell),
    rightBtn: spare(BtnNext_2),
    leftBtn: spare(BtnNext_2),
    tabList: list(TabButton),
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.tabList({ layout: 'row', gap: GAP.tight, h: 72 }),
      stack(
        { h: 290 },
        m.adImage({ ...FILL, ...SCENE }),
        m.loadTxt({ w: 96, h: 96, left: 20, top: 16 }),
        m.loadDisIcon({ w: 96, h: 96, right: 20, top: 16 }),
      ),
      row({ h: 44 }, m.desStr_1({ grow: true }), m.txtTime({ style: 'heading', w: 160, at: 'right' })),
      row(
        { h: 44 },
        m.desStr_0({ grow: true }),
        picture('CommonRes/cost2')(JADE),
        m.txtMoney({ ...amount, w: 70, at: 'right' }),
      ),
      m.lstAwards({ layout: 'grid', columns: 3, gap: GAP.near, h: 230, rowsAt: 'center', selection: 'none' }),
      row(
        { h: 44, justify: 'center' },
        m.txt({ w: 200, at: 'right' }),
        picture('CommonRes/cost2')(JADE),
        m.txtTotal(amount),
      ),
      row({ h: 88, justify: 'center' }, m.btnBuy({ w: 320, purpose: 'pay' })),
    ),
);
