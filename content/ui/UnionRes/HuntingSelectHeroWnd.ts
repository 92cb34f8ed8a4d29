// Chooses the hero who goes hunting: his skill multiplies the points.
import { ButtonBig, ComHeroIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  fullScreen,
  group,
  list,
  listPanel,
  onSilk,
  pages,
  row,
  tabs,
  text,
} from '../form';

/**
 * Lets the player choose a hero from a list under four tabs and then enter the hunt. The list's
 * items are lines, not heroes: each HuntingSelectHeroLine holds four HuntingHeroInfoCell, so hero
 * number 5 is the first cell of the second line.
 */
export const HuntingHeroInfoCell = component('infkih', { heroIcon: ComHeroIcon, txtRate: text }, (m) =>
  column(
    { w: 150, h: 226, gap: 4 },
    m.heroIcon({ w: 150, h: 191 }),
    m.txtRate({ style: 'light', at: 'center' }),
  ),
);

/**
 * Four cells of 150 and three gaps of 13 make 639, just within the width of 640. A wider cell or
 * gap would overflow the line.
 */
export const HuntingSelectHeroLine = component(
  'pc7m1r0',
  {
    cell_1: HuntingHeroInfoCell,
    cell_2: HuntingHeroInfoCell,
    cell_3: HuntingHeroInfoCell,
    cell_4: HuntingHeroInfoCell,
  },
  (m) => row({ w: 640, h: 232, gap: 13 }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/**
 * All four tabs share one list, and nothing in the layout depends on HeroType, so the lines have
 * to be filled anew when the page changes.
 */
export const HuntingSelectHeroWnd = component(
  'infkig',
  {
    HeroType: pages(4),
    comPanel: CommonFullScreenWnd,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    groupTab: group,
    lstHeroHave: list(HuntingSelectHeroLine),
    txtDesc: text,
    btnEnter: ButtonBig,
  },
  (m) =>
    fullScreen(
      onSilk(m.comPanel),
      m.groupTab(tabs(m.HeroType, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4)),
      listPanel(m.lstHeroHave, { empty: '@21214' }),
      m.txtDesc({ style: 'light', at: 'center', lines: 2, middle: true }),
      actions(m.btnEnter({ purpose: 'main' })),
    ),
);
