// Exchange shops: a currency each, and what it buys.
import {
  BtnCostIcon_3,
  ButtonSmall,
  CheckButton,
  CMTitleLabel,
  ComCostIcon,
  ComItemIcon,
  CommonWindow,
  ComRedDot,
} from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  stack,
  text,
} from '../form';

/** How much of a currency the player has. */
export const ExchangeHasAwardCell = component(
  'tndvn4',
  { hideJump: pages('no', 'yes'), costIcon: ComCostIcon, jumpBtn: ButtonSmall, hasNum: text },
  (m) =>
    stack(
      { w: 200, h: 64 },
      picture('CommonRes/dark')(FILL),
      row(
        { ...FILL, left: 12, right: 12, gap: GAP.near },
        m.costIcon({ w: 44, h: 44 }),
        m.hasNum({ style: 'number', size: 28, grow: true }),
      ),
      m.jumpBtn({ ...FILL, show: m.hideJump('no') }),
    ),
);

/**
 * One row serves as an entry in the list of shops and as the head of a shop's own panel, so a
 * change to its size or parts shows in both. The column is centred in height: 24 + 142 leaves 24
 * of the 190 below it.
 */
export const ExchangeShopListCell = component(
  'gezqmv',
  {
    hideJumpBtn: pages(2),
    ShowRedDot: pages('off', 'on'),
    loadBg: loader,
    loadIcon: loader,
    titleCell: CMTitleLabel,
    list: list(ExchangeHasAwardCell),
    redDot: ComRedDot,
  },
  (m) =>
    stack(
      { w: 640, h: 190 },
      picture('CommonRes/nightPanel')(FILL),
      m.loadBg({ ...FILL, left: 8, right: 8, top: 8, bottom: 8, ...SCENE }),
      m.loadIcon({ left: 26, top: 40, w: 110, h: 110 }),
      column(
        { left: 150, w: 300, top: 24, h: 142, gap: GAP.near, justify: 'center' },
        m.titleCell({ w: 290 }),
        m.list({ layout: 'row', h: 64, selection: 'none' }),
      ),
      m.redDot({ right: 6, top: 4, show: m.ShowRedDot('on') }),
    ),
);

/**
 * The stack grows to fill the page, and the list is laid over the panel's picture.
 */
export const ExchangeShopCell = component('gezqmw', { list: list(ExchangeShopListCell) }, (m) =>
  sheetPage(stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), inPanel(m.list, { gap: GAP.near }))),
);

/**
 * The three lines in the middle need 34 + 30 + 52 and two gaps of 2, which is 120. The row's
 * insets leave 150 - 10 - 14 = 126, so there are only 6 to spare for a taller line.
 */
export const ExchangeAwardCell = component(
  'gezqn2',
  {
    itemCell: ComItemIcon,
    exChangeBtn: BtnCostIcon_3,
    checkBtn: CheckButton,
    itemName: text,
    hasBuyNumStr: text,
  },
  (m) =>
    stack(
      { w: 600, h: 150 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, top: 10, bottom: 14, gap: GAP.near },
        m.itemCell(),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.itemName({ style: 'heading', size: 24, h: 34 }),
          m.hasBuyNumStr({ style: 'small', h: 30 }),
          m.checkBtn({ w: 230, h: 52 }),
        ),
        m.exChangeBtn({ w: 180 }),
      ),
    ),
);

/**
 * The shop's row is narrowed from its own 640 to 602, close to the 600 of the award rows, so that
 * head and rows line up. Only the list grows, so it takes what the head leaves of the dialog's
 * height.
 */
export const ExchangeShopPanel = component(
  'gezqn0',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    exchangeTypeCell: ExchangeShopListCell,
    list: list(ExchangeAwardCell),
  },
  (m) =>
    dialog(
      { h: 1100, frame: m.comWindow, behind: m.bgMask },
      m.exchangeTypeCell({ w: 602, align: 'center' }),
      m.list({ grow: true, rowsAt: 'center', selection: 'none' }),
    ),
);
