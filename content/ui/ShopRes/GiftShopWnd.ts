// The shop: jade, what is free, the travelling merchant, goods for everybody and goods for VIPs.
import { BtnAdd, ButtonSmall, CommonFullScreenWnd, EMoneyButton, TabButton } from '../CommonRes';
import {
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  group,
  inPanel,
  list,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ShopCoinCell, ShopGiftCell } from './goods';

/**
 * Shared by the four lists of goods, which lie in one place and differ in `show`. Three gift cells
 * need 3 x 214 + 2 x 8 = 658. The jade list overrides `columns` with 2, as its cells are 326 wide:
 * 2 x 326 + 8 = 660, nearly the same width.
 */
const GOODS = {
  layout: 'grid',
  columns: 3,
  gap: 8,
  rowGap: 10,
  selection: 'none',
  top: 14,
  rowsAt: undefined,
} as const;

/**
 * One window serves five pages. PageIndex picks both the line of news above and the list below;
 * 'vip' and 'usual' share itemBoxList2, so its contents have to change with the page. ActiveStatue
 * matters beside it for the merchant: 'here' shows his texts and the buttons, 'tired' the texts
 * alone, 'away' the delay text.
 */
export const GiftShopWnd = component(
  'mkru0',
  {
    PageIndex: pages('merchant', 'vip', 'usual', 'jade', 'free'),
    ActiveStatue: pages('none', 'away', 'here', 'tired'),
    bgCom: CommonFullScreenWnd,
    lstItems: list(ShopGiftCell),
    itemCoinList2: list(ShopCoinCell),
    itemBoxList2: list(ShopGiftCell),
    itemShareList: list(ShopGiftCell),
    lstPage: list(TabButton),
    btnFree: ButtonSmall,
    btnRefresh: EMoneyButton,
    txtRefreshTime: text,
    txtRefreshCount: text,
    txtDelay: text,
    txtInfo_1: text,
    shareRefreshBtn: ButtonSmall,
    checkJump: BtnAdd,
    shareBuyNum: text,
    shareGroup: group,
    desStr: text,
    txtJade: text,
    txtMoney: text,
  },
  (m) => {
    // Used for txtDelay as it is, and for txtJade with a smaller size and right alignment. Those
    // overrides work because they come after the spread; put before it, they would be lost.
    const news = { style: 'light', size: 24, lines: 2, middle: true, h: 64, grow: true } as const;
    // The four rows in the stack of 96 fill the same space, so their conditions must exclude each
    // other. With 'merchant' and 'away' just the delay row fits; with 'jade' just the money row
    // does. A new page needs its own row or a place in one of these conditions, and likewise a
    // list in the lower stack.
    return fullScreen(
      m.bgCom,
      m.lstPage({ layout: 'row', gap: GAP.tight, h: 64 }),
      stack(
        { h: 96 },
        picture('CommonRes/rowDark')(FILL),
        // The merchant: when he leaves, and what he has in his other bag.
        row(
          {
            ...FILL,
            left: 20,
            right: 12,
            gap: GAP.near,
            show: [m.PageIndex('merchant'), m.ActiveStatue('here', 'tired')],
          },
          column(
            { grow: true, justify: 'center', gap: 2 },
            m.txtRefreshTime({ style: 'light', size: 24 }),
            m.txtRefreshCount({ style: 'light' }),
          ),
          stack(
            { w: 200, h: 72, show: m.ActiveStatue('here') },
            m.btnRefresh(FILL),
            m.btnFree({ ...FILL, purpose: 'claim' }),
          ),
        ),
        row(
          { ...FILL, left: 20, right: 20, show: [m.PageIndex('merchant'), m.ActiveStatue('away')] },
          m.txtDelay(news),
        ),
        row(
          { ...FILL, left: 20, right: 20, gap: GAP.near, show: m.PageIndex('vip', 'usual', 'jade') },
          picture('CommonRes/cost2')({ w: 48, h: 48 }),
          m.txtMoney({ style: 'number', size: 30, w: 190 }),
          m.txtJade({ ...news, style: 'light', size: 22, at: 'right' }),
        ),
        m.shareGroup(
          row(
            { ...FILL, left: 20, right: 12, gap: GAP.near, show: m.PageIndex('free') },
            column(
              { grow: true, justify: 'center', gap: 2 },
              m.desStr({ style: 'light' }),
              m.shareBuyNum({ style: 'light' }),
            ),
            m.checkJump,
            m.shareRefreshBtn({ w: 180 }),
          ),
        ),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.lstItems, { ...GOODS, show: m.PageIndex('merchant') }),
        emptyText(m.txtInfo_1, { ...m.ActiveStatue('away') }),
        inPanel(m.itemBoxList2, { ...GOODS, show: m.PageIndex('vip', 'usual') }),
        inPanel(m.itemCoinList2, { ...GOODS, columns: 2, show: m.PageIndex('jade') }),
        inPanel(m.itemShareList, { ...GOODS, show: m.PageIndex('free') }),
      ),
    );
  },
);
