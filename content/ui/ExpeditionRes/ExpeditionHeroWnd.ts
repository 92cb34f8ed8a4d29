// Who watches over the camp, whom the week recommends, and what is found there.
import {
  CMTitleLabel,
  ComAwardIcon,
  ComHeroIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  RuleButton,
} from '../CommonRes';
import { column, component, FILL, list, picture, row, SCREEN, SHEET, stack, text } from '../form';

/**
 * The page shows two rows of heroes, a progress bar and, at its foot, a block of awards, which is
 * built from the two cells that come first. This one is a line of five fixed slots, so six items
 * need a second line. Four gaps of 20 leave 540 of the 620, or 108 for each slot.
 */
export const ExpeditionHeroDropAwardLineCell = component(
  'e1ja39',
  { item_0: ComItemIcon, item_1: ComItemIcon, item_2: ComItemIcon, item_3: ComItemIcon, item_4: ComItemIcon },
  (m) =>
    row({ w: 620, h: 112, gap: 20, justify: 'center' }, m.item_0, m.item_1, m.item_2, m.item_3, m.item_4),
);

/**
 * The two lists count differently: an entry of xyList is one award, an entry of gqList is a whole
 * line of five.
 */
export const ExpeditionHeroDropAwardCell = component(
  '8nan1u',
  {
    titleCell_0: CMTitleLabel,
    titleCell_1: CMTitleLabel,
    xyList: list(ComAwardIcon),
    gqList: list(ExpeditionHeroDropAwardLineCell),
  },
  (m) =>
    column(
      { w: 670, h: 470, gap: 10 },
      m.titleCell_0({ align: 'center' }),
      m.xyList({ w: 600, align: 'center', h: 112, layout: 'row', gap: 20, selection: 'none' }),
      m.titleCell_1({ align: 'center' }),
      m.gqList({ grow: true, h: 200, gap: 6, rowsAt: 'center', selection: 'none' }),
    ),
);

/**
 * Shared by both hero lists so that their rows look alike. It is spread last and would win over a
 * key of the same name set before it.
 */
const heroes = { layout: 'row', gap: 12, selection: 'none' } as const;

/**
 * The chosen heroes sit in a stack of their own because they need an inset and a fixed width,
 * which the column alone does not give. In the strip below, the text ends at 170 and the bar
 * begins at 180. The rule button stays outside the column, so it takes no room from the rows and
 * lies over the panel.
 */
export const ExpeditionHeroWnd = component(
  '8nan1q',
  {
    comPanel: CommonFullScreenWnd,
    ruleBtn: RuleButton,
    progressBar: CommGreenBar,
    titleCell_0: CMTitleLabel,
    titleCell_1: CMTitleLabel,
    tuiJianHeroList: list(ComHeroIcon),
    chooseHeroList: list(ComHeroIcon),
    awardCell: ExpeditionHeroDropAwardCell,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.comPanel(FILL),
      column(
        SHEET,
        m.titleCell_0({ align: 'center' }),
        m.tuiJianHeroList({ h: 222, ...heroes }),
        m.titleCell_1({ align: 'center' }),
        stack({ h: 222 }, m.chooseHeroList({ left: 12, w: 510, top: 0, h: 222, ...heroes })),
        stack(
          { h: 72 },
          picture('CommonRes/dark')(FILL),
          m.desStr_1({ style: 'light', size: 24, left: 20, w: 150 }),
          m.progressBar({ left: 180, right: 20, h: 36 }),
        ),
        m.desStr_0({ at: 'center', lines: 2, middle: true }),
        m.awardCell({ grow: true }),
      ),
      m.ruleBtn({ left: 12, top: 12 }),
    ),
);
