// The mightiest of the week: boxes for his power, his buildings and his research, and who is first.
import { ButtonSmall, CommGreenBar, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  sheetPage,
  stack,
  tabs,
  text,
} from '../form';
import { poster } from './poster';
import { WorldBossBoxCell } from './shared';

/**
 * Builds a page with a poster, two tabs and two layers below them, of which PageIndex shows one at
 * a time. The layer for `goals` holds three award cells, each with a score, a bar and four boxes
 * standing on that bar; the layer for `ranks` holds a list with the player's own row under it. BAR
 * and BOX are the widths from which the cell works out where its boxes go, so BOX has to match the
 * width of WorldBossBoxCell, which is 84.
 */
const [BAR, BOX] = [520, 84];
/** Where the boxes stand on the bar. */
const PLACES = [0, 0.34, 0.68, 1];

/**
 * Each box is centred on its point of the bar: the bar begins at 73, and half a box is taken off.
 * For the second box that is 73 + 0.34 × 520 − 42 = 207.8, rounded to 208; the four stand at 31,
 * 208, 385 and 551. The boxes are declared backwards but listed from box_0 here, and that order
 * pairs them with PLACES.
 */
export const TopKingAwardCell = component(
  'f3czv2',
  {
    progress: CommGreenBar,
    curScore: text,
    box_3: WorldBossBoxCell,
    box_2: WorldBossBoxCell,
    box_1: WorldBossBoxCell,
    box_0: WorldBossBoxCell,
  },
  (m) =>
    stack(
      { w: 666, h: 204 },
      picture('CommonRes/row')(FILL),
      m.curScore({ style: 'heading', size: 24, left: 26, right: 26, top: 14 }),
      m.progress({ left: 73, w: BAR, top: 96 }),
      ...[m.box_0, m.box_1, m.box_2, m.box_3].map((box, i) =>
        box({ left: Math.round(73 + (PLACES[i] ?? 1) * BAR - BOX / 2), top: 70 }),
      ),
    ),
);

/**
 * Both layers fill the same stack, so each needs its `show`, or they would lie on top of each
 * other. The tabs are given in the order of the pages, tabBtn_0 for `goals` and tabBtn_1 for
 * `ranks`. The own row stands outside the list and so doesn't scroll away with it.
 */
export const TopKingCell = component(
  'f3czux',
  {
    PageIndex: pages('goals', 'ranks'),
    loadBg: loader,
    loadTitle: loader,
    timeDes: text,
    timeDes_2: text,
    btnRule: RuleButton,
    tabBtn_0: TabButton,
    tabBtn_1: TabButton,
    tabGroup: group,
    myPower: text,
    awardCell_0: TopKingAwardCell,
    awardCell_1: TopKingAwardCell,
    awardCell_2: TopKingAwardCell,
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
    btnBg: loader,
    checkAwardBtn: ButtonSmall,
    desStr: text,
  },
  (m) =>
    sheetPage(
      poster(
        { h: 250, picture: m.loadBg, sign: m.loadTitle, rules: m.btnRule },
        m.timeDes({ style: 'light' }),
        m.timeDes_2({ style: 'number' }),
      ),
      stack({ h: 66 }, m.btnBg(FILL), column(FILL, m.tabGroup(tabs(m.PageIndex, m.tabBtn_0, m.tabBtn_1)))),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: GAP.near, show: m.PageIndex('goals') },
          m.awardCell_0({ align: 'center' }),
          m.awardCell_1({ align: 'center' }),
          m.awardCell_2({ align: 'center' }),
          m.myPower({ style: 'small', at: 'center' }),
        ),
        column(
          { ...FILL, gap: GAP.near, show: m.PageIndex('ranks') },
          listPanel(m.allRankList, { empty: '@21757', selection: 'none' }),
          stack({ h: 118 }, m.myRankCell()),
          m.desStr({ style: 'small', at: 'center' }),
          stack({ h: 68 }, m.checkAwardBtn({ w: 240 })),
        ),
      ),
    ),
);
