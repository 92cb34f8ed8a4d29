// Parts that several windows of GameHallRes use.
import { BtnAdd, type ButtonSmall, ComCostIcon } from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  mask,
  type PageSet,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
  title,
} from '../form';

/** A rank, or the medal for it. */
export const RankBg = component(
  'cpkv25',
  { RankIndex: pages(5), ShowIcon: pages('rank', 'medal'), IconIndex: pages(6), title: text },
  (m) =>
    stack(
      { w: 112, h: 64 },
      ...[1, 2, 3].map((place) =>
        picture(`CommonRes/medal${place}`)({ w: 60, h: 60, show: [m.ShowIcon('medal'), m.IconIndex(place)] }),
      ),
      m.title({ style: 'heading', at: 'center', ...FILL, show: m.ShowIcon('rank') }),
    ),
);

// ---- how many games at a time -------------------------------------------------------------------------------------------

const MENU = 460;
const MENU_PLACE = { left: undefined, right: undefined, bottom: undefined, w: MENU };

const count = (h: number, back: Part, info: Piece<TextOptions>, right = 10): Box =>
  stack({ w: MENU, h }, back, info({ style: 'light', markup: true, at: 'center', ...FILL, left: 10, right }));

/** What is chosen. */
export const GameTimeSelectInfo = component('oh8532', { bgMask: mask, txtInfo: text }, (m) =>
  stack(
    { w: MENU, h: 60 },
    count(60, m.bgMask({ fillAlpha: 0.9, radius: 8 }), m.txtInfo, 60),
    picture('CommonRes/arrow')({ right: 10, w: 40, h: 40, rotation: 90 }),
  ),
);

/** A choice; code reckons with rows of this height. */
export const GameTimeSelectCell = component(
  'oh8533',
  { IsSelected: pages('no', 'yes'), bgMask: mask, txtInfo: text },
  (m) =>
    count(
      50,
      stack(
        FILL,
        m.bgMask({ fillAlpha: 0, radius: 8 }),
        picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
      ),
      m.txtInfo,
    ),
);

/** Says what the next game costs, once the free ones are played. */
export const GameStartButton = button(
  'gs7k2q',
  { ButtonModel: pages('free', 'cost'), costIcon: ComCostIcon, txtCount: text, groupCost: group },
  (m) =>
    stack(
      { w: 320, h: 96 },
      picture('CommonRes/button0')(FILL),
      column(
        { ...FILL, left: 18, right: 18, justify: 'center' },
        title({ style: 'button', at: 'center' }),
        m.groupCost(
          row(
            { gap: 6, justify: 'center', show: m.ButtonModel('cost') },
            m.costIcon({ w: 34, h: 34 }),
            m.txtCount({ style: 'number', w: 40 }),
          ),
        ),
      ),
    ),
  { price: 'costIcon' },
);

/** What both games ask before they begin; the members of their windows. */
export const START = {
  ShowAddButton: pages('no', 'yes'),
  MenuModel: pages('none', 'closed', 'open'),
  txtLastCount: text,
  txtActivityTime: text,
  txtCostNum: text,
  btnStart: GameStartButton,
  btnAdd: BtnAdd,
  comMenu: GameTimeSelectInfo,
  menuMask: mask,
  menuBgMask: mask,
  lstMenu: list(GameTimeSelectCell),
};

/** How many plays are left, how many the next game takes, and the button that begins it. The menu opens over it. */
const startBlock = (m: typeof START): Box =>
  stack(
    { left: 42, right: 42, bottom: 120, h: 340 },
    m.txtLastCount({ style: 'heading', size: 26, at: 'center', top: 0, left: 0, right: 0 }),
    m.comMenu({ top: 42, show: m.MenuModel('closed', 'open') }),
    m.btnStart({ top: 118 }),
    row(
      { top: 226, h: 68, left: 0, right: 0, gap: 14, justify: 'center' },
      m.txtCostNum({ style: 'heading', size: 24, w: 260, at: 'center' }),
      m.btnAdd({ show: m.ShowAddButton('yes') }),
    ),
    m.txtActivityTime({ style: 'small', at: 'center', left: 0, right: 0, top: 300 }),
    // Taps beside the menu close it, wherever they are.
    m.menuMask({ left: -60, right: -60, top: -900, bottom: -300, fillAlpha: 0, show: m.MenuModel('open') }),
    m.menuBgMask({ ...MENU_PLACE, h: 275, top: 104, fillAlpha: 0.96, radius: 8, show: m.MenuModel('open') }),
    m.lstMenu({ w: MENU, h: 265, top: 109, gap: 0, show: m.MenuModel('open') }),
  );

/** The start page of a game below its banner: what is played for above, what else there is to see below. */
export const startPage = (
  m: typeof START & Record<'btnRank' | 'btnAwardView' | 'btnGameHelp', typeof ButtonSmall>,
  show: PageSet,
  ...about: Part[]
): Box =>
  stack(
    { left: 0, right: 0, top: 340, bottom: 12, show },
    picture('CommonRes/sheet')({ ...FILL, left: 12, right: 12 }),
    column({ left: 42, right: 42, top: 24, bottom: 476, gap: GAP.near, justify: 'center' }, ...about),
    row(
      { left: 42, right: 42, bottom: 30, justify: 'center', gap: GAP.near, h: 76 },
      m.btnRank({ w: 200 }),
      m.btnAwardView({ w: 200 }),
      m.btnGameHelp({ w: 200 }),
    ),
    startBlock(m),
  );
