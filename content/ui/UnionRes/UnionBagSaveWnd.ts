// Brings the player's resources into the alliance's warehouse, or back.
import { amountSlider, ButtonBig, ComItemIcon, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  onSilk,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lays out one full-screen form for both storing and taking back. Two panels of four small
 * resource cells stand above a list whose rows pair an item with an amount slider, and a single
 * button closes the form. saveType affects just the two limits in the header; the panels, the list
 * and the button serve both modes, so their texts and numbers have to be filled to suit the mode.
 */
export const BagResourceCell = component(
  'htwcgd',
  { resType: pages(2), numStr: text, loadIcon: loader },
  (m) =>
    row(
      { w: 150, h: 44, gap: GAP.tight },
      m.loadIcon({ w: 40, h: 40 }),
      m.numStr({ style: 'small', grow: true }),
    ),
);

/**
 * Must stand above BagResourceListCell, which reads this constant as soon as the module loads.
 */
export const GroupSlider = amountSlider('ug2cgn');

/**
 * The slider is held by its left and right insets and has no width of its own: in a row of 650 it
 * gets 650 - 136 - 20 = 494. Its left edge matches that of the name, clear of the item icon.
 */
export const BagResourceListCell = component(
  'ug2cgo',
  { comGroupBar: GroupSlider, itemCell: ComItemIcon, itemName: text },
  (m) =>
    stack(
      { w: 650, h: 132 },
      picture('CommonRes/row')(FILL),
      m.itemCell({ left: 20, top: 18 }),
      m.itemName({ style: 'heading', left: 136, top: 14, w: 460 }),
      m.comGroupBar({ left: 136, right: 20, bottom: 14 }),
    ),
);

/**
 * FILL is spread first so that the insets after it win. They leave 112 - 10 - 12 = 90 in height
 * for the title, the gap and the cells, which are 44 high.
 */
const panel = (title: Part, ...cells: Part[]): Box =>
  stack(
    { h: 112 },
    picture('CommonRes/row')(FILL),
    column(
      { ...FILL, left: 20, right: 12, top: 10, bottom: 12, gap: GAP.tight },
      title,
      row({ gap: GAP.near }, ...cells),
    ),
  );

/**
 * The two loaders marked spare are bound but get no place in the layout below.
 */
export const UnionBagSaveWnd = component(
  'htwcge',
  {
    loadBg_2: spare(loader),
    loadBg: spare(loader),
    saveType: pages('store', 'take'),
    comWindow: CommonFullScreenWnd,
    btn: ButtonBig,
    txtWait: text,
    loadIcon: loader,
    useResourceCell_0: BagResourceCell,
    useResourceCell_1: BagResourceCell,
    useResourceCell_2: BagResourceCell,
    useResourceCell_3: BagResourceCell,
    desStr: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    dayLimitValue: text,
    allLimitValue: text,
    list: list(BagResourceListCell),
    resourceCell_0: BagResourceCell,
    resourceCell_1: BagResourceCell,
    resourceCell_2: BagResourceCell,
    resourceCell_3: BagResourceCell,
    btnRule: RuleButton,
  },
  (m) => {
    // One condition is shared by both limits, so they come and go together.
    const storing = m.saveType('store');
    // The condition sits on the row and not on its parts, so a label can't stay behind without its
    // value. Both labels are given a width of 190, which makes the two values start at the same
    // place.
    const limit = (name: Part, value: Part): Box => row({ gap: GAP.near, h: 34, show: storing }, name, value);
    return fullScreen(
      onSilk(m.comWindow),
      row(
        { h: 150, gap: GAP.far },
        m.loadIcon({ w: 200, h: 140 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          limit(
            m.desStr_1({ style: 'light', size: 24, w: 190 }),
            m.dayLimitValue({ style: 'number', grow: true }),
          ),
          limit(
            m.desStr_2({ style: 'light', size: 24, w: 190 }),
            m.allLimitValue({ style: 'number', grow: true }),
          ),
        ),
        m.btnRule,
      ),
      panel(
        m.desStr_3({ style: 'heading', size: 24 }),
        m.resourceCell_0,
        m.resourceCell_1,
        m.resourceCell_2,
        m.resourceCell_3,
      ),
      panel(
        m.desStr({ style: 'heading', size: 24 }),
        m.useResourceCell_0,
        m.useResourceCell_1,
        m.useResourceCell_2,
        m.useResourceCell_3,
      ),
      listPanel(m.list),
      column(
        { gap: 2 },
        m.txtWait({ style: 'light', at: 'center' }),
        m.btn({ align: 'center', purpose: 'main' }),
      ),
    );
  },
);
