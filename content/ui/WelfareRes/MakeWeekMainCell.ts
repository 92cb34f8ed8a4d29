// The card whose gifts the player chooses: three plain ones, and better ones on better cards.
import { ButtonBig, ComItemIcon, RuleButton, SecondTabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  pages,
  picture,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';
import { PAGE } from './shared';

/** States: to pick, picked, no pick, closed, closed with a reward, chosen. */
export const MakeWeekItemCell_2 = component(
  'lupb1v',
  { iconState: pages('open', 'picked', 'empty', 'locked', 'closed', 'chosen'), itemCell: ComItemIcon },
  (m) =>
    stack(
      { w: 104, h: 104 },
      picture('CommonRes/add')({ w: 48, h: 48, show: m.iconState('empty') }),
      picture('CommonRes/lock')({ w: 44, h: 44, show: m.iconState('locked') }),
      m.itemCell({ show: m.iconState('open', 'picked', 'closed', 'chosen') }),
      picture('CommonRes/checkOn')({ w: 44, h: 44, show: m.iconState('picked') }),
      picture('CommonRes/lock')({
        w: 36,
        h: 36,
        right: 2,
        top: 2,
        untouchable: true,
        show: m.iconState('closed'),
      }),
    ),
);

/**
 * iconType chooses exactly one of three backgrounds, while what stands inside is decided by the
 * inner cell's own iconState; the two are set apart from each other. The inner cell is 104 wide in
 * a frame of 116, so 6 of the background show on each side.
 */
export const MakeWeekItemCell = component(
  'lupb1u',
  { iconType: pages('plain', 'better', 'best'), isGrayed: pages('no', 'yes'), itemCell: MakeWeekItemCell_2 },
  (m) =>
    stack(
      { w: 116, h: 116 },
      picture('CommonRes/dark')({ ...FILL, show: m.iconType('plain') }),
      picture('CommonRes/quality4')({ ...FILL, show: m.iconType('better') }),
      picture('CommonRes/quality5')({ ...FILL, show: m.iconType('best') }),
      m.itemCell({}),
    ),
);

/**
 * blueNum is the number of plain places shown, filled from the left: with 2, awardCell_0 and
 * awardCell_1 show and awardCell_2 doesn't; with 0, none of the three does. The last two places
 * don't depend on it and start as "better" (page 1) and "best" (page 2). All five together take 5
 * * 116 = 580 of the 622 between the margins, which leaves 42 for the four gaps.
 */
export const MakeWeekAwardGroupCell = component(
  'lupb1w',
  {
    bgCell_0: spare(loader),
    bgCell_1: spare(loader),
    bgCell_2: spare(loader),
    blueNum: pages(4),
    awardCell_0: MakeWeekItemCell,
    awardCell_1: MakeWeekItemCell,
    awardCell_2: MakeWeekItemCell,
    awardCell_3: MakeWeekItemCell,
    awardCell_4: MakeWeekItemCell,
  },
  (m) =>
    stack(
      { w: 650, h: 132 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 14, justify: 'between' },
        m.awardCell_0({ show: m.blueNum(1, 2, 3) }),
        m.awardCell_1({ show: m.blueNum(2, 3) }),
        m.awardCell_2({ show: m.blueNum(3) }),
        m.awardCell_3({ start: { iconType: 1 } }),
        m.awardCell_4({ start: { iconType: 2 } }),
      ),
    ),
);

/**
 * The player's own choice above and the groups in the list below are the same
 * MakeWeekAwardGroupCell, so a change to that cell shows in both places, and the row for the
 * choice has to keep its height of 132. The fixed parts take 220 + 64 + 132 + 84 = 500 of the
 * page's 1080; the panel with the list grows into the rest, less four gaps.
 */
export const MakeWeekMainCell = component(
  'lupb20',
  {
    btnBg: spare(loader),
    loadTitle: spare(loader),
    loadBg: loader,
    buyBtn: ButtonBig,
    ruleBtn: RuleButton,
    tabList: list(SecondTabButton),
    list: list(MakeWeekAwardGroupCell),
    chooseAwardCell: MakeWeekAwardGroupCell,
    desStr: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      stack(
        { h: 220 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.desStr({ style: 'title', size: 28, left: 220, w: 270, lines: 3, middle: true }),
        m.ruleBtn({ left: 18, top: 18 }),
      ),
      m.tabList({ layout: 'row', h: 64, gap: GAP.tight }),
      row({ h: 132, justify: 'center' }, m.chooseAwardCell),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.list, { gap: 10, selection: 'none' }),
      ),
      row({ h: 84, justify: 'center' }, m.buyBtn({ w: 360, h: 80, purpose: 'pay' })),
    ),
);
