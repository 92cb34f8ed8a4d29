// The academy: its research as a tree, the parts of the armies' gear, and better weapons for each army.
import {
  BtnAdd,
  ButtonSmall,
  ComArmyCollegeIcon,
  CommonFullScreenWnd,
  ComPartIcon,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  fullScreen,
  group,
  list,
  loader,
  movie,
  onSilk,
  type PagesPiece,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  type TextOptions,
  tabs,
  text,
} from '../form';
import { ConquerCelll } from './conquest';
import { CELL, CollegeCell } from './shared';

// The tree ------------------------------------------------------------------------------------------------

const COLUMNS = 4;
/**
 * Room between the cells. Four cells of 158 and three gaps of 14 make 674, exactly the width of
 * SubCollegeList, so a wider gap would push the last column out of it.
 */
const BETWEEN = { x: 14, y: 22 } as const;
/** Pairs of cells, by place: the second needs the first. */
const LINKS = [
  ...[[1, 2], [2, 3], [1, 5], [2, 6], [3, 7]],
  ...[[4, 8], [5, 9], [6, 10], [7, 11]],
  ...[[8, 12], [9, 13], [10, 14], [11, 15]],
] as const; // biome-ignore format: a table

const TOP = 66;
/** Middle of a cell's icon. */
const middle = (place: number): [x: number, y: number] => [
  (place % COLUMNS) * (CELL.w + BETWEEN.x) + CELL.w / 2,
  Math.floor(place / COLUMNS) * (CELL.h + BETWEEN.y) + TOP,
];

/**
 * Thickness of a link. It is also added to the length, so that a bar reaches half of it beyond
 * both middles and bars that meet in a cell close the corner.
 */
const WIDE = 8;
/**
 * The first place must lie left of the second or above it, in the same row or column. A reversed
 * pair such as [2, 1] would get a width of 251 - 423 + 8 = -164, and a slanting pair would become
 * a filled block instead of a bar.
 */
function link([from, to]: readonly [number, number]): Box {
  const [[x, y], [toX, toY]] = [middle(from), middle(to)];
  // One of the two differences is 0, and there WIDE alone gives the thickness. The pair [1, 2]
  // runs from (251, 66) to (423, 66) and becomes a bar at left 247, top 62, 180 by 8. The pair [1,
  // 5] goes down to (251, 264) and becomes 8 by 206.
  return drawing({
    left: x - WIDE / 2,
    top: y - WIDE / 2,
    w: toX - x + WIDE,
    h: toY - y + WIDE,
    fill: COLOR.gold,
    fillAlpha: 0.75,
    line: 1,
    lineColor: COLOR.ink,
    radius: 4,
  });
}

/**
 * A cell's place is its position among these fields, counted from 0: icon_1 has place 0 and icon_6
 * has place 5. LINKS uses the same numbers, so reordering the fields would move cells away from
 * their links. The links come before the cells in the stack, so the icons cover the ends of the
 * bars.
 */
export const SubCollegeList = component(
  'jsnmi4',
  {
    icon_1: CollegeCell,
    icon_2: CollegeCell,
    icon_3: CollegeCell,
    icon_4: CollegeCell,
    icon_5: CollegeCell,
    icon_6: CollegeCell,
    icon_7: CollegeCell,
    icon_8: CollegeCell,
    icon_9: CollegeCell,
    icon_10: CollegeCell,
    icon_11: CollegeCell,
    icon_12: CollegeCell,
    icon_13: CollegeCell,
    icon_14: CollegeCell,
    icon_15: CollegeCell,
    icon_16: CollegeCell,
  },
  (cells) =>
    stack(
      { w: 674, h: 800 },
      ...LINKS.map(link),
      ...Object.values(cells).map((cell, place) => {
        // Turns the middle of the icon back into the cell's corner. The 54 is half of the icon's
        // height of 108, so it has to change with ICON in shared.ts. Place 5 has its middle at
        // (251, 264) and its corner at left 172, top 210. The last row ends at 782, within the 800
        // of the stack.
        const [x, y] = middle(place);
        return cell({ left: x - CELL.w / 2, top: y - 54 });
      }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

// Parts of the armies -------------------------------------------------------------------------------------

export const PartAttrCell = component(
  'mfx7ok',
  { isData: pages('part', 'none'), desStr_0: text, desStr_1: text },
  (m) =>
    stack(
      { w: 620, h: 34 },
      m.desStr_0({ ...FILL, left: 12, right: 12, size: 22, show: m.isData('part') }),
      m.desStr_1({ ...FILL, left: 12, right: 12, style: 'small', at: 'center', show: m.isData('none') }),
    ),
);

/**
 * The band of the five icons, which the sheet and the list of effects cover as well. It ends at
 * 198 of the cell's 200 and begins below the button, which ends at 60, so the button stays free
 * when the sheet is open.
 */
const SLOTS = { h: 128, top: 70 } as const;

/** What the parts do slides over them. */
export const PartTweenCell = component(
  'wqexos',
  {
    chekcBtn: ButtonSmall,
    attrList: list(PartAttrCell),
    btnIcon1: ComPartIcon,
    btnIcon2: ComPartIcon,
    btnIcon3: ComPartIcon,
    btnIcon4: ComPartIcon,
    btnIcon5: ComPartIcon,
    playTween: movie,
  },
  (m) => {
    // The h after the spread replaces the height of SLOTS: the sheet starts 1 high and hidden, and
    // playTween opens it to 128. The sheet and the effects are kept in constants because the movie
    // must name the same boxes that the stack places.
    const sheet = picture('CommonRes/sheet')({ left: 0, right: 0, ...SLOTS, h: 1, hidden: true });
    const effects = m.attrList({
      left: 10,
      right: 10,
      top: SLOTS.top + 6,
      h: SLOTS.h - 12,
      gap: 2,
      alpha: 0,
      hidden: true,
    });
    // The sheet and the effects follow the icons, so they lie over them. Both become visible at 0.
    // The sheet takes until 200 to reach its height, while the effects fade in from 120 to 240,
    // when most of the sheet is already open behind them.
    return stack(
      { w: 640, h: 200 },
      m.chekcBtn({ right: 0, top: 0, w: 164, h: 60 }),
      row(
        { left: 0, right: 0, ...SLOTS, gap: 16, justify: 'center' },
        ...[m.btnIcon1, m.btnIcon2, m.btnIcon3, m.btnIcon4, m.btnIcon5].map((icon): Part => icon),
      ),
      sheet,
      effects,
      m.playTween(
        { box: sheet, property: 'visible', at: 0, from: 0, to: 1 },
        { box: effects, property: 'visible', at: 0, from: 0, to: 1 },
        { box: sheet, property: 'height', at: 0, lasts: 200, from: 1, to: SLOTS.h, ease: 'cubicOut' },
        { box: effects, property: 'alpha', at: 120, lasts: 120, from: 0, to: 1 },
      ),
    );
  },
);

/**
 * Starts with the picture army0 and hands the pages of the army to by, so that the picture follows
 * the page.
 */
const armyPicture = (army: PagesPiece): Part =>
  picture('CommonRes/army0')({ w: 52, h: 52, by: army.pictures('CommonRes/army') });

/**
 * Heading of an army, for both PartGroup and ArmyUpgradeGroup. They spread it first and then add
 * their own width and place, so a key added here can still be overridden there.
 */
const title: TextOptions = { style: 'heading', size: 26 };

/**
 * The dark cover of a locked group runs from 76 to 218. The slots lie between 84 and 212, since
 * partTweenCell starts at 14 and its band at 70, so the cover hides them but leaves the heading
 * and chekcBtn in view. The heading ends at 472, before that button begins at 493.
 */
export const PartGroup = component(
  'rvh6g1',
  {
    ArmyType: pages(3),
    isLock: pages('no', 'yes'),
    imgBg: loader,
    imgLoader: loader,
    partTweenCell: PartTweenCell,
    btnLock: ButtonSmall,
    desStr_0: text,
  },
  (m) =>
    stack(
      { w: 674, h: 232 },
      picture('CommonRes/row')(FILL),
      m.partTweenCell({ left: 17, top: 14 }),
      m.imgBg({ w: 64, h: 36, left: 18, top: 46 }),
      m.imgLoader({ w: 60, h: 60, left: 20, top: 12 }),
      m.desStr_0({ ...title, left: 92, w: 380, top: 14, h: 60, lines: 2, middle: true }),
      stack(
        { left: 8, right: 8, top: 76, bottom: 14, show: m.isLock('yes') },
        drawing({ ...FILL, fill: COLOR.night, fillAlpha: 0.72, radius: 12 }),
        m.btnLock({ w: 300, h: 66 }),
      ),
    ),
);

/**
 * Three groups of 232 and two gaps of 12 make 720, and the list scrolls when its panel is lower
 * than that.
 */
export const SubPartList = component(
  'jsa8p7',
  { group1: PartGroup, group2: PartGroup, group3: PartGroup },
  (m) => column({ gap: 12 }, m.group1, m.group2, m.group3),
  { overflow: 'scroll', scroll: 'y' },
);

// Weapons -------------------------------------------------------------------------------------------------

export const ArmyUpgradeGroup = component(
  'w35sia',
  {
    ArmyType: pages(3),
    IsBuildLocked: pages('yes', 'no').from(1),
    btnIcon1: ComArmyCollegeIcon,
    btnIcon2: ComArmyCollegeIcon,
    btnIcon3: ComArmyCollegeIcon,
    btnIcon4: ComArmyCollegeIcon,
    txtUnlock: text,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    stack(
      { w: 674, h: 262 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 18, right: 18, top: 10, h: 56, gap: 12 },
        armyPicture(m.ArmyType),
        m.desStr_0({ ...title, w: 200 }),
        m.desStr_1({ style: 'small', grow: true, at: 'right' }),
      ),
      picture('CommonRes/nightPanel')({ left: 10, right: 10, top: 68, bottom: 14 }),
      row(
        { left: 18, right: 18, top: 76, h: 168, justify: 'between', show: m.IsBuildLocked('no') },
        ...[m.btnIcon1, m.btnIcon2, m.btnIcon3, m.btnIcon4].map((icon): Part => icon),
      ),
      row(
        { left: 40, right: 40, top: 76, h: 168, gap: 12, justify: 'center', show: m.IsBuildLocked('yes') },
        picture('CommonRes/lock')({ w: 48, h: 48 }),
        m.txtUnlock({ style: 'light', size: 24, w: 460, lines: 2, middle: true }),
      ),
    ),
);

/**
 * The row of teams, three groups of 262 and three gaps of 10 make 872, hence the scrolling.
 * HideAddButton is worded the other way round from what it shows: btnAdd appears on 'no'. Whether
 * a group is locked is its own matter, set by its IsBuildLocked.
 */
export const SubArmyUpgradeList = component(
  'tavcb5',
  {
    HideAddButton: pages('no', 'yes'),
    group1: ArmyUpgradeGroup,
    group2: ArmyUpgradeGroup,
    group3: ArmyUpgradeGroup,
    btnAdd: BtnAdd,
    txtTeam: text,
  },
  (m) =>
    column(
      { w: 674, gap: 10 },
      row(
        { h: 56, gap: 12, justify: 'center' },
        m.txtTeam({ style: 'light', size: 24, at: 'center', w: 420 }),
        m.btnAdd({ w: 56, h: 56, show: m.HideAddButton('no') }),
      ),
      m.group1,
      m.group2,
      m.group3,
    ),
  { overflow: 'scroll', scroll: 'y' },
);

// The window ----------------------------------------------------------------------------------------------

/** A resource and how much of it there is. */
const resource = (sign: number, amount: Part): Box =>
  row({ grow: true, w: 120, gap: 6 }, picture(`CommonRes/cost${sign}`)({ w: 36, h: 36 }), amount);
/**
 * Style of the four amounts in the bar of resources. The parameter amount of resource is something
 * else: the finished text, already made with these options.
 */
const amount: TextOptions = { style: 'number', size: 22, grow: true, w: 80 };
/**
 * The three pages lie over each other in the same panel. One set of margins for them keeps the
 * content from jumping when the tab changes.
 */
const IN_PANEL = { left: 10, right: 10, top: 16, bottom: 14 } as const;

/**
 * PageIndex ties the tabs to the lists: tabs gets it with the three buttons, and each list shows
 * on one of its pages. The buttons are passed as 1, 2, 3, though they are declared in another
 * order, so the order of that call is what counts. The numbers given to resource are part of the
 * picture's name and not positions, which is why they go 1, 3, 4, 5.
 */
export const CollegeWnd = component(
  'g1360',
  {
    PageIndex: pages('research', 'parts', 'weapons'),
    comWindow: CommonFullScreenWnd,
    subCollegeList: SubCollegeList,
    subPartList: SubPartList,
    subArmyUpgradeList: SubArmyUpgradeList,
    imgBgLoader: loader,
    imgCity: loader,
    btnCityUpgrade: ButtonSmall,
    txtCityLevel: text,
    txtCityLevelTitle: text,
    txtCityDesc: text,
    txtResMoney: text,
    txtResFood: text,
    txtResWood: text,
    txtResIron: text,
    tButton2: TabButton,
    tButton3: TabButton,
    tButton1: TabButton,
    menuGroup: group,
    conQuerCell: spare(ConquerCelll),
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      stack(
        { h: 176 },
        m.imgBgLoader({ ...FILL, fill: 'cover' }),
        picture('CommonRes/shade')({ left: 210, right: 0, top: 14, bottom: 14 }),
        m.imgCity({ w: 180, h: 130, left: 14, top: 8, scale: 1.45 }),
        column(
          { left: 236, w: 270, top: 22, bottom: 22, gap: 4, justify: 'center' },
          row(
            { gap: 8 },
            m.txtCityLevelTitle({ style: 'light', size: 24, grow: true, w: 120 }),
            m.txtCityLevel({ style: 'number', size: 26, w: 90 }),
          ),
          m.txtCityDesc({ style: 'light', lines: 3, middle: true }),
        ),
        m.btnCityUpgrade({ right: 12, w: 168 }),
      ),
      stack(
        { h: 48 },
        picture('CommonRes/dark')({ ...FILL, left: 2, right: 2 }),
        row(
          { ...FILL, left: 16, right: 12, gap: 6 },
          resource(1, m.txtResMoney(amount)),
          resource(3, m.txtResFood(amount)),
          resource(4, m.txtResWood(amount)),
          resource(5, m.txtResIron(amount)),
        ),
      ),
      m.menuGroup(tabs(m.PageIndex, m.tButton1, m.tButton2, m.tButton3)),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.subCollegeList({ ...IN_PANEL, show: m.PageIndex('research') }),
        m.subPartList({ ...IN_PANEL, show: m.PageIndex('parts') }),
        m.subArmyUpgradeList({ ...IN_PANEL, show: m.PageIndex('weapons') }),
      ),
    ),
);
