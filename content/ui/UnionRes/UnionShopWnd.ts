// What members buy for their contribution: goods that are always there, and others that change every day.
import { BtnCostIcon_2, ButtonSmall, ComCostIcon, ComItemIcon, CommonWindow, TabButton } from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  tabs,
  text,
} from '../form';

/**
 * Builds one goods cell and the window that shows such cells in two columns. In a cell, CostType
 * chooses between the two buy buttons, but SellType must also be on here for either to appear.
 * Both buttons and txtComplete fill the same 66 high box, so these conditions keep them from
 * covering each other. With free and here noCostBtn shows; with gone only txtComplete does,
 * whatever the cost. Members wrapped in spare get no place in the layouts.
 */
export const UnionShopCell = button(
  'od5er',
  {
    hitLabel1: spare(text),
    hitLabel2: spare(text),
    CostType: pages('free', 'costs').from(1),
    ShowMaxNum: pages('no', 'yes'),
    ShowLimit: pages('no', 'yes'),
    SellType: pages('here', 'gone'),
    itemIcon: ComItemIcon,
    noCostBtn: ButtonSmall,
    costBtn: BtnCostIcon_2,
    disGroup: group,
    numLabel: text,
    itemNameLabel: text,
    hitlabel3: text,
    itemLimit: text,
    txtComplete: text,
  },
  (m) =>
    stack(
      { w: 280, h: 328 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 12, right: 12, top: 12, bottom: 16, gap: 2 },
        m.itemNameLabel({ style: 'heading', size: 22, at: 'center', lines: 2, middle: true, h: 56 }),
        m.itemIcon({ align: 'center' }),
        m.itemLimit({ style: 'small', at: 'center', show: m.ShowLimit('yes') }),
        m.numLabel({ style: 'small', at: 'center', show: m.ShowMaxNum('yes') }),
      ),
      stack(
        { left: 20, right: 20, bottom: 14, h: 66 },
        m.costBtn({ ...FILL, show: [m.CostType('costs'), m.SellType('here')] }),
        m.noCostBtn({ ...FILL, show: [m.CostType('free'), m.SellType('here')] }),
        m.txtComplete({ style: 'heading', at: 'center', ...FILL, show: m.SellType('gone') }),
      ),
      m.disGroup(
        stack(
          { left: 2, top: 64, w: 92, h: 36 },
          picture('CommonRes/ribbon')(FILL),
          m.hitlabel3({ style: 'number', size: 22, at: 'center', ...FILL, left: 6, right: 6 }),
        ),
      ),
    ),
);

/**
 * The tabs follow the order of the arguments, so btnPage1 comes first although it is declared
 * second. Two cells of 280 and the gap of 8 need 568 across. The row with the cost icon and
 * txtNextRefreshTime have no condition on PageIndex, so the layout keeps them on both tabs.
 * txtNone depends on IsNone, not on the length of the list.
 */
export const UnionShopWnd = component(
  'sqezkq',
  {
    timeLabel: spare(text),
    PageIndex: pages('always', 'changing'),
    IsNone: pages('no', 'yes'),
    bgMask: mask,
    titleBg: CommonWindow,
    costIcon: ComCostIcon,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupTab: group,
    itemList: list(UnionShopCell),
    numLabel: text,
    hitLabel: text,
    txtNextRefreshTime: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 1120, frame: m.titleBg, behind: m.bgMask },
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2)),
      row(
        { h: 44, gap: GAP.tight, justify: 'center' },
        m.hitLabel({ style: 'small', at: 'right', w: 260 }),
        m.costIcon({ w: 38, h: 38 }),
        m.numLabel({ style: 'heading', size: 24, w: 180 }),
      ),
      listPanel(
        m.itemList,
        { layout: 'grid', columns: 2, gap: 8, rowGap: 8 },
        emptyText(m.txtNone, m.IsNone('yes')),
      ),
      m.txtNextRefreshTime({ style: 'small', at: 'center' }),
    ),
);
