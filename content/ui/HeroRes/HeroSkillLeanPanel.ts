// The library of skills: books and their pages, and what can be done with the chosen one.
import { ButtonSmall, ComHeroSkillIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import { HeroSkillListCell } from './shared';

/**
 * Five cells with four gaps of 10 fill 640 at 120 each. A list of these lines therefore counts
 * rows, not books: seven books need two lines, with three cells left over.
 */
export const HeroSkillListLine = component(
  'i1u12k',
  {
    skillIcon1: HeroSkillListCell,
    skillIcon2: HeroSkillListCell,
    skillIcon3: HeroSkillListCell,
    skillIcon4: HeroSkillListCell,
    skillIcon5: HeroSkillListCell,
  },
  (m) => row({ w: 640, gap: 10 }, m.skillIcon1, m.skillIcon2, m.skillIcon3, m.skillIcon4, m.skillIcon5),
);

/**
 * For both titles. At 40 high, each ends 12 above its list: 0 + 40 to 52, and 164 + 40 to 216.
 */
const heading = { style: 'number', at: 'center', left: 0, right: 0, h: 40 } as const;
/**
 * For both lists. The starting places allow for one row: the first list runs from 52 to 152, and
 * the second title follows 12 later at 164. With more rows these places no longer fit and must be
 * set anew.
 */
const rows = { left: 0, right: 0, h: 100, gap: 12, selection: 'none' } as const;

/** Both lists are as high as their rows and scroll together; code places the second below the first. */
export const HeroSkillList = component(
  'i1u12j',
  {
    txtTitle1: text,
    txtTitle2: text,
    lstHeroHave: list(HeroSkillListLine),
    lstHerosNo: list(HeroSkillListLine),
    desStr_0: text,
  },
  (m) =>
    stack(
      { w: 640, h: 780 },
      m.txtTitle1({ ...heading, top: 0 }),
      m.lstHeroHave({ ...rows, top: 52 }),
      m.desStr_0({ style: 'light', size: 24, at: 'center', left: 0, right: 0, top: 80 }),
      m.txtTitle2({ ...heading, top: 164 }),
      m.lstHerosNo({ ...rows, top: 216 }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * The stack with the books grows, while the strip for the chosen skill keeps 136 and the button
 * row 84, so a taller screen gives its extra height to the books. btnLearn shows only on the
 * 'learn' page of OpenType; the other three buttons have no condition here. It stands last in the
 * row, at the right end.
 */
export const HeroSkillLeanPanel = component(
  'i1u12i',
  {
    PageIndex: pages(4),
    OpenType: pages('learn', 'library', 'pages'),
    comPanel: CommonFullScreenWnd,
    lstSkills: HeroSkillList,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    groupTab: group,
    btnLearn: ButtonSmall,
    btnSkillPub: ButtonSmall,
    skillIcon: ComHeroSkillIcon,
    btnSplite: ButtonSmall,
    btnSplitOneKey: ButtonSmall,
    txtName: text,
    txtDesc: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4)),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.lstSkills({ left: 27, right: 27, top: 18, bottom: 18 }),
      ),
      stack(
        { h: 136 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: 18 },
          m.skillIcon({ align: 'center' }),
          column(
            { grow: true, justify: 'center', gap: 4 },
            m.txtName({ style: 'heading' }),
            m.txtDesc({ style: 'small', lines: 2 }),
          ),
        ),
      ),
      // Four of them are just as wide as the window.
      row(
        { gap: 10, justify: 'center', h: 84 },
        m.btnSplitOneKey,
        m.btnSplite,
        m.btnSkillPub({ purpose: 'other' }),
        m.btnLearn({ purpose: 'main', show: m.OpenType('learn') }),
      ),
    ),
);
