// The first purchase, which brings something on three days.
import { CloseButton, ComAwardIcon, ComItemIcon, ComRedDot, taken } from '../CommonRes';
import {
  area,
  type Box,
  button,
  COLOR,
  column,
  component,
  FILL,
  framed,
  GAP,
  list,
  loader,
  mask,
  type Part,
  pages,
  picture,
  place,
  row,
  SCENE,
  SCREEN,
  selected,
  spare,
  stack,
  text,
  title,
} from '../form';

export const FirstTopUpItemCell_2 = component(
  'bltv1r',
  { getState: pages('open', 'taken'), itemCell: ComItemIcon },
  (m) => stack({ w: 104, h: 104 }, m.itemCell, taken({ show: m.getState('taken') })),
);

/** Two lines: the price, and what it would be otherwise. */
const twoLines = (about: Part): Box =>
  stack(
    { w: 340, h: 96 },
    picture('CommonRes/button1')(FILL),
    column(
      { ...FILL, left: 20, right: 20, justify: 'center', gap: 0 },
      title({ style: 'button', size: 32, at: 'center' }),
      about,
    ),
  );

export const REWARDS = {
  layout: 'grid',
  columns: 5,
  gap: 20,
  h: 104,
  w: 620,
  rowsAt: 'center',
  selection: 'none',
} as const;

const about = { style: 'light', size: 22, at: 'center' } as const;
export const BtnBuy = button('qz8h1h', { isGrayed: pages(2), desStr: text }, ({ isGrayed, desStr }) =>
  twoLines(desStr({ ...about, by: isGrayed.changes({ alpha: { 1: 0.6 } }) })),
);
export const BtnBuy_2 = button('hcig1s', { desStr: text }, ({ desStr }) => twoLines(desStr(about)));

export const BtnPage = button(
  'uf9k10',
  { IsGift: pages(2), loadIcon: spare(loader), ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  (m) =>
    stack(
      { w: 196, h: 64 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      title({ style: 'button', size: 24, at: 'center', ...FILL, left: 10, right: 10 }),
      m.redDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    ),
  { button: { mode: 'radio' } },
);

export const ComFirstRecharge = component(
  'uf9k11',
  {
    ButtonType: pages('pay', 'claim', 'taken'),
    PageIndex: pages(3),
    bgLoader: loader,
    noClick: area,
    imgHero: place,
    btnPage1: BtnPage,
    btnPage2: BtnPage,
    btnPage3: BtnPage,
    btnClose: CloseButton,
    btnPay: BtnBuy,
    btnGet: BtnBuy,
    lstAwards: list(FirstTopUpItemCell_2),
    lstExAwards: list(ComAwardIcon),
    txtDesc: text,
    txtExtendDesc: text,
    desStr: text,
    /** Of the note: while the offer is prolonged, and else. */
    TipColor: pages('hurry', 'calm').from(1),
    showLimitGift: pages('no', 'yes'),
    loadIcon: loader,
    loadBg: loader,
    /** What is said of the day. */
    loadDes: loader,
    txtDel: spare(text),
    txtDesc_2: spare(text),
  },
  (m) => {
    const page = { grow: true, w: 100 } as const;
    return stack(
      { w: 690, h: 1010 },
      m.noClick,
      framed(
        { h: 1010, title: m.txtDesc, close: m.btnClose },
        stack(
          { h: 390 },
          m.bgLoader({ ...FILL, ...SCENE }),
          m.loadBg({ ...FILL, ...SCENE }),
          m.imgHero({ w: 2, h: 2, left: 118, top: 120 }),
          m.loadDes({ right: 16, bottom: 60, w: 320, h: 130 }),
          m.loadIcon({ right: 12, top: 12, w: 72, h: 72, show: m.showLimitGift('yes') }),
          m.txtExtendDesc({
            style: 'number',
            size: 26,
            left: 22,
            bottom: 18,
            w: 400,
            by: m.TipColor.changes({ color: { 1: COLOR.parchment } }),
          } as const),
        ),
        row(
          { gap: GAP.tight },
          m.btnPage1({ ...page, tab: m.PageIndex(0) }),
          m.btnPage2({ ...page, tab: m.PageIndex(1) }),
          m.btnPage3({ ...page, tab: m.PageIndex(2) }),
        ),
        row({ h: 112, justify: 'center' }, m.lstAwards(REWARDS)),
        m.desStr({ style: 'heading', size: 24, at: 'center' }),
        row({ h: 112, justify: 'center' }, m.lstExAwards(REWARDS)),
        row(
          { h: 96, justify: 'center' },
          stack(
            { w: 340, h: 96 },
            m.btnPay({ ...FILL, show: m.ButtonType('pay') }),
            m.btnGet({ ...FILL, show: m.ButtonType('claim', 'taken') }),
          ),
        ),
      ),
    );
  },
);

export const FirstRechargeWnd = component('u9rph', { bgMask: mask, comInfo: ComFirstRecharge }, (m) =>
  stack(SCREEN, m.bgMask, m.comInfo),
);
