// Shops that take the tokens of a feature: expedition, arena and fair.
import { CommonFullScreenWnd } from '../CommonRes';
import {
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ShopGiftCell } from './goods';

/**
 * Shows a balance line above a grid of ShopGiftCell. The icon and the amount have fixed widths and
 * the time grows into what is left, so a longer time text never moves the amount. Three cells of
 * 214 with two gaps of 8 take 658; a wider cell or gap has to be weighed against that sum.
 */
export const ExpeditionShopWnd = component(
  'ffmo83',
  {
    comPanel: CommonFullScreenWnd,
    loadIcon: loader,
    hasResValue: text,
    list: list(ShopGiftCell),
    timeDes: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { h: 76 },
        picture('CommonRes/rowDark')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: GAP.near },
          m.loadIcon({ w: 48, h: 48 }),
          m.hasResValue({ style: 'number', size: 28, w: 180 }),
          m.timeDes({ style: 'light', at: 'right', grow: true }),
        ),
      ),
      listPanel(m.list, {
        layout: 'grid',
        columns: 3,
        gap: 8,
        rowGap: 26,
        selection: 'none',
        top: 30,
        rowsAt: undefined,
      }),
    ),
);
