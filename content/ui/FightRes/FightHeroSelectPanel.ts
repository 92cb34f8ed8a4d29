// Picks the hero for a place in a line-up.
import {
  ButtonBig,
  ButtonSmall,
  ComArrowSmall,
  ComHeroIcon,
  ComHeroSkillIcon,
  CommonFullScreenWnd,
  CommProgressBar,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  gap,
  list,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Four cards and three gaps of 14 make 642 of the line's 660, and a height of 190 in 202 leaves 12
 * between the cards of one line and the next.
 */
const CARD = { w: 150, h: 190 } as const;

/**
 * The list's items are lines of four, not single heroes, so whoever fills it has to divide them:
 * six heroes filled in order need two lines, and the last two cells of the second have nobody to
 * show. The layout itself hides no cell.
 */
export const FightHeroSelectLine = component(
  '12b7w6q',
  { cell_1: ComHeroIcon, cell_2: ComHeroIcon, cell_3: ComHeroIcon, cell_4: ComHeroIcon },
  ({ cell_1, cell_2, cell_3, cell_4 }) =>
    row(
      { w: 660, h: 202, gap: 14, justify: 'center' },
      cell_1(CARD),
      cell_2(CARD),
      cell_3(CARD),
      cell_4(CARD),
    ),
);

/**
 * HeroPage marks the chosen tab and IsNone brings up the text over the list; neither changes what
 * the list holds, so they have to be set along with it. ViewModel affects the compare button
 * alone.
 */
export const FightHeroSelectPanel = component(
  '8meh5j',
  {
    ViewModel: pages('plain', 'comparing'),
    HeroPage: pages(5),
    IsNone: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    skillIcon1: ComHeroSkillIcon,
    skillIcon2: ComHeroSkillIcon,
    skillIcon3: ComHeroSkillIcon,
    skillIcon4: ComHeroSkillIcon,
    btnMoreInfo: ButtonSmall,
    btnHeroCompare: ButtonSmall,
    btnOK: ButtonBig,
    heroIcon: ComHeroIcon,
    barAttrib1: CommProgressBar,
    barAttrib2: CommProgressBar,
    barAttrib3: CommProgressBar,
    arrow1: ComArrowSmall,
    arrow2: ComArrowSmall,
    arrow3: ComArrowSmall,
    lstHeros: list(FightHeroSelectLine),
    txtUnits: text,
    desStr_0: text,
    txtFight: text,
    txtAttrib1: text,
    txtAttrib2: text,
    txtAttrib3: text,
    desStr_1: text,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    btnPage5: TabButton,
  },
  (m) => {
    // Expects boxes that are already laid out and only puts them in a line. Three such lines, the
    // heading of 40 and three gaps of 4 need 166, which fits beside the hero in a row of 206.
    const attribute = (name: Box, bar: Box, arrow: Box): Box => row({ h: 38, gap: 8 }, name, bar, arrow);
    const name = { style: 'small', size: 22, w: 150 } as const;
    // Starts from 150 and grows into the width that name and arrow leave.
    const bar = { h: 26, grow: true, w: 150 } as const;
    const skill = { w: 88, h: 88 } as const;
    // Five tabs of 130 with four gaps of 6 make 674. Pages count from zero and the buttons from
    // one, so btnPage5 belongs to HeroPage(4).
    const tab = { w: 130, h: 64 } as const;
    // The upper box of 372 keeps 344 within its margins; rows of 206 and 122 with a gap of 10 use
    // 338 of it. The list grows into the height that the fixed rows leave.
    return fullScreen(
      m.comPanel,
      stack(
        { h: 372 },
        picture('CommonRes/well')(FILL),
        column(
          { ...FILL, left: 18, right: 18, top: 14, bottom: 14, gap: 10 },
          row(
            { h: 206, gap: 20 },
            m.heroIcon({ w: 160, h: 204 }),
            column(
              { grow: true, gap: 4, justify: 'center' },
              row(
                { h: 40 },
                m.txtFight({ style: 'heading', grow: true }),
                m.txtUnits({ style: 'heading', size: 24, w: 220 }),
              ),
              attribute(m.txtAttrib1(name), m.barAttrib1(bar), m.arrow1({})),
              attribute(m.txtAttrib2(name), m.barAttrib2(bar), m.arrow2({})),
              attribute(m.txtAttrib3(name), m.barAttrib3(bar), m.arrow3({})),
            ),
          ),
          row(
            { h: 122, gap: 12 },
            m.skillIcon1(skill),
            m.skillIcon2(skill),
            m.skillIcon3(skill),
            m.skillIcon4(skill),
            gap(),
            column(
              { w: 164, gap: 6, justify: 'center' },
              m.btnMoreInfo({ h: 56 }),
              m.btnHeroCompare({ h: 56, show: m.ViewModel('comparing') }),
            ),
          ),
        ),
      ),
      row(
        { h: 68, gap: 6 },
        m.btnPage1({ ...tab, tab: m.HeroPage(0) }),
        m.btnPage2({ ...tab, tab: m.HeroPage(1) }),
        m.btnPage3({ ...tab, tab: m.HeroPage(2) }),
        m.btnPage4({ ...tab, tab: m.HeroPage(3) }),
        m.btnPage5({ ...tab, tab: m.HeroPage(4) }),
      ),
      stack(
        { grow: true, align: 'fill' },
        m.lstHeros(FILL),
        m.desStr_1({ style: 'heading', at: 'center', left: 40, right: 40, lines: 2, show: m.IsNone('yes') }),
      ),
      stack({ h: 84 }, m.btnOK({ w: 260, h: 80 }), m.desStr_0({ w: 1, h: 1, hidden: true, left: 0, top: 0 })),
    );
  },
);
