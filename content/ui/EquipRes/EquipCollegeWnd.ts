// What the smiths can learn, as a tree.
import { CItemButton, CommGreenBar, CommonFullScreenWnd, RuleButton, strokes } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  list,
  onSilk,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { EquipCollegeIcon } from './shared';

/**
 * Lays out a tree as a grid of equal cells in a scrolling list, and puts that list in a
 * full-screen window under a title row. Each cell draws its strokes by page, and the grid has no
 * gaps, so strokes of neighbouring cells can meet. The width here is used for the cell and for its
 * strokes; three cells make 624, which fits the list's 640.
 */
const CELL = { w: 208, h: 196 } as const;

/**
 * The strokes come first, so the icon lies over them. ShowSkill hides only the icon, which lets an
 * empty cell still carry a line.
 */
export const EquipCollegeCell = component(
  '6zi52',
  { ShowSkill: pages('no', 'yes'), LineModel: pages(16), collegeIcon: EquipCollegeIcon },
  (m) => stack(CELL, ...strokes(m.LineModel, CELL.w), m.collegeIcon({ top: 12, show: m.ShowSkill('yes') })),
);

/**
 * Name and share have fixed widths and the bar grows: of 584 inside the box, 130, 90 and two gaps
 * of 8 leave it 348.
 */
const army = (name: Part, bar: Part, share: Part): Box => row({ h: 30, gap: 8 }, name, bar, share);

/** How often a furnace gives each army's moulds. */
export const EquipRateInfoObject = component(
  'gckg4c',
  {
    Quality: pages(7),
    MaxArmy: pages(4),
    txtTitle: text,
    txtPercent: text,
    txtArmyType1: text,
    txtArmyType2: text,
    txtArmyType3: text,
    barArmyType1: CommGreenBar,
    barArmyType2: CommGreenBar,
    barArmyType3: CommGreenBar,
    txtPercent1: text,
    txtPercent2: text,
    txtPercent3: text,
  },
  (m) =>
    stack(
      { w: 624, h: 160 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 20, right: 20, top: 12, bottom: 14, gap: 4 },
        row(
          { h: 34 },
          m.txtTitle({ style: 'heading', size: 24, grow: true }),
          m.txtPercent({ style: 'small', at: 'right', w: 150 }),
        ),
        ...([1, 2, 3] as const).map((type) =>
          army(
            m[`txtArmyType${type}`]({ size: 22, w: 130 }),
            m[`barArmyType${type}`]({ grow: true, h: 26, w: 100 }),
            m[`txtPercent${type}`]({ size: 22, w: 90, at: 'right' }),
          ),
        ),
      ),
    ),
);

/**
 * At its height of 800 the list shows four rows of 196, 784 in all; a fifth would end at 980 and
 * needs the vertical scroll. The four rate boxes all start at top 0 and are drawn after the grid.
 */
export const EquipCollegeList = component(
  '9tzt2o',
  {
    lstColleges: list(EquipCollegeCell),
    infoQuality1: EquipRateInfoObject,
    infoQuality2: EquipRateInfoObject,
    infoQuality3: EquipRateInfoObject,
    infoQuality4: EquipRateInfoObject,
  },
  (m) =>
    stack(
      { w: 640, h: 800 },
      m.lstColleges({ ...FILL, layout: 'grid', columns: 3, gap: 0, selection: 'none' }),
      m.infoQuality1({ top: 0 }),
      m.infoQuality2({ top: 0 }),
      m.infoQuality3({ top: 0 }),
      m.infoQuality4({ top: 0 }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * The title grows between the two buttons, and the list is inset so that the panel's edge stays
 * visible around it.
 */
export const EquipCollegeWnd = component(
  '6zi51',
  {
    comWindow: CommonFullScreenWnd,
    lstCollege: EquipCollegeList,
    btnReset: CItemButton,
    btnRule: RuleButton,
    txtTitle: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      row(
        { h: 76, gap: 12 },
        m.btnRule,
        m.txtTitle({ style: 'light', size: 26, grow: true, at: 'center' }),
        m.btnReset,
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.lstCollege({ left: 24, right: 24, top: 18, bottom: 16 }),
      ),
    ),
);
