// A drill ground: the troops that stand there ready, and the teams on their way.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComArmyIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommonFullScreenWnd,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  fullScreen,
  group,
  type Look,
  list,
  listed,
  loader,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  text,
  title,
} from '../form';
import { SchoolYardNewCell } from './shared';

/** A seal beside the number of places: no limit any more. */
export const BtnSchoolLimit = button('suhi9i', {}, () =>
  row(
    { w: 220, h: 60, gap: 6 },
    picture('CommonRes/plus')({ w: 44, h: 44 }),
    title({ style: 'small', size: 22, w: 168 }),
  ),
);

/** A kind of troops, so large that the usual seven or eight fill the ground. */
const large = (card: Piece<Look>): Part => stack({ w: 156, h: 232 }, card({ scale: 1.25 }));

/**
 * Four boxes of 156 and three gaps of 6 take 642, just inside the 650 of a team cell, which shares
 * the same list area on the drill ground. Scaling a card does not widen its box, so a larger scale
 * needs larger numbers in large as well.
 */
export const SchoolYardNewLine = component(
  'jbll54',
  {
    cell_1: SchoolYardNewCell,
    cell_2: SchoolYardNewCell,
    cell_3: SchoolYardNewCell,
    cell_4: SchoolYardNewCell,
  },
  (m) => row({ gap: 6 }, large(m.cell_1), large(m.cell_2), large(m.cell_3), large(m.cell_4)),
);

/**
 * Both rows of numbers use this gap and height, so their halves line up.
 */
const HALVES = { gap: 16, h: 36 } as const;
/**
 * Two texts with the same base width and the same right to grow split a row evenly, whatever their
 * length.
 */
const NUMBER = { style: 'heading', size: 24, grow: true, w: 100 } as const;
/**
 * Three of these with two gaps of 14 take 3 * 214 + 28 = 670.
 */
const ACTION = { w: 214, h: 76 } as const;
/**
 * Height of a team's title; the button, the text over it and the start of the body below all
 * depend on it.
 */
const HEAD = 72;
/**
 * Full height of a team: the body starts at 72 + 6 = 78 and gets 194, enough for 12 above, cards
 * of 170 and 12 below.
 */
const OPEN = 272;
/**
 * Both lists use these edges, so changing the tab does not move the content.
 */
const EDGES = { left: 22, right: 22, top: 22, bottom: 22 } as const;

/** A card at three quarters of its size. */
const small = (card: Piece<Look>, w = 122): Part => stack({ w, h: 164 }, card({ scale: 0.75 }));

/** Folds and unfolds a team. */
export const BtnTeam = button('myua6t', {}, () => stack({ w: 650, h: HEAD }, picture('CommonRes/row')(FILL)));

/**
 * The title button lies at the bottom of the stack, with the text and the arrow over it; the arrow
 * is untouchable so that a tap on it can reach the button. Folding hides only the body: the layout
 * keeps the cell at its full height. In the body 622 is free, of which the cards and gaps take 122
 * + 122 + 104 + 30 = 378, leaving 244 for the troops.
 */
export const SchoolYardFightTeamCell = component(
  'myua6l',
  {
    IsShow: pages('folded', 'open').from(1),
    btnTitle: BtnTeam,
    btnView: BtnNext_2,
    comHero1: ComHeroIcon,
    comHero2: ComHeroIcon,
    comGodBeastA: ComGodBestIcon,
    iconTalent: ComPlayerTalentIcon,
    lstArms: list(ComArmyIcon),
    txtTeamStatue: text,
  },
  (m) =>
    stack(
      { w: 650, h: OPEN },
      m.btnTitle({ top: 0, left: 0, right: 0 }),
      m.txtTeamStatue({ style: 'heading', size: 25, left: 26, right: 100, top: 0, h: HEAD }),
      m.btnView({ right: 12, top: 4, start: { Arrow: 1 }, untouchable: true }),
      stack(
        { left: 0, right: 0, top: HEAD + 6, bottom: 0, show: m.IsShow('open') },
        picture('CommonRes/well')(FILL),
        row(
          { left: 14, right: 14, top: 12, h: 170, gap: 10 },
          small(m.comHero1),
          small(m.comHero2),
          stack(small(m.comGodBeastA, 104), m.iconTalent({ w: 48, h: 48, bottom: 0 })),
          m.lstArms({ layout: 'row', gap: 10, h: 166, grow: true, w: 130, selection: 'none' }),
        ),
      ),
    ),
);

/**
 * PageIndex ties the tabs to the lists: the tabs name pages by number, the lists by name, so
 * 'troops' must stay page 0 and 'teams' page 1. Both lists lie in one stack and only the one of
 * the current page shows, each with its own words for when it is empty. The seal appears only on
 * 'limited' and the upgrade button only on 'yes', independent of the tab.
 */
export const SchoolYardNewPanel = component(
  'sd501nv',
  {
    PageIndex: pages('troops', 'teams'),
    IsCanUpgrade: pages('no', 'yes'),
    LimitModel: pages('limited', 'free'),
    bgCom: CommonFullScreenWnd,
    imgArmyType: loader,
    btnEdit: ButtonSmall,
    btnGroup: ButtonSmall,
    btnComOneKey: ButtonSmall,
    btnHospital: ButtonSmall,
    btnUpgrade: ButtonBig,
    btnLimit: BtnSchoolLimit,
    lstArms: list(SchoolYardNewLine),
    lstTeams: list(SchoolYardFightTeamCell),
    txtTotal: text,
    txtWork: text,
    txtHurt: text,
    txtAttrib: text,
    txtFree: text,
    btnPage1: TabButton,
    btnPage2: TabButton,
    groupTab: group,
  },
  (m) =>
    fullScreen(
      m.bgCom,
      m.groupTab(
        row(
          { gap: 8, justify: 'center' },
          m.btnPage1({ w: 240, tab: m.PageIndex(0) }),
          m.btnPage2({ w: 240, tab: m.PageIndex(1) }),
        ),
      ),
      row(
        { gap: 18, h: 116 },
        stack({ w: 112, h: 112 }, picture('CommonRes/well')(FILL), m.imgArmyType({ w: 92, h: 92 })),
        column(
          { grow: true, gap: 2, justify: 'center' },
          row(HALVES, m.txtTotal(NUMBER), m.txtWork(NUMBER)),
          row(HALVES, m.txtFree(NUMBER), m.txtHurt(NUMBER)),
          m.txtAttrib({ size: 22 }),
        ),
      ),
      row(
        { gap: 12, h: 66, justify: 'end' },
        m.btnLimit({ grow: true, show: m.LimitModel('limited') }),
        m.btnUpgrade({ w: 200, h: 66, show: m.IsCanUpgrade('yes') }),
        m.btnHospital({ w: 200, h: 66 }),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        ...listed(m.lstArms, { ...EDGES, empty: '@drill.nobody', show: m.PageIndex('troops') }),
        ...listed(m.lstTeams, {
          ...EDGES,
          gap: 10,
          empty: '@drill.noMarches',
          show: m.PageIndex('teams'),
        }),
      ),
      text({ style: 'small', text: '@drill.about', at: 'center', lines: 2, middle: true }),
      row(
        { gap: 14, justify: 'center', h: 88 },
        m.btnEdit(ACTION),
        m.btnGroup(ACTION),
        m.btnComOneKey(ACTION),
      ),
    ),
);
