// Bids for one thing of an auction, step by step.
import { COLOR, column, component, dialog, FILL, picture, row, stack, text } from '../form';
import { ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { ComCostIcon } from './labels';

/**
 * Lays out a bidding window from top to bottom: the thing with its time, two price rows, a pair of
 * step buttons and the button that bids. Both price rows spread this shared style and use the same
 * sizes, 38 for the icon and 190 for the amount, so icons and amounts line up one under the other.
 * The const assertion keeps 'heading' a literal type instead of a plain string.
 */
const price = { style: 'heading', size: 28 } as const;

/**
 * The numbers in the names don't follow the screen: desStr_2 stands in the upper row with
 * costIcon_1 and curAuctionMoney, desStr in the lower one with costIcon_2 and auctionMoney.
 */
export const ComMyAuctionWnd = component(
  'mzz4wx',
  {
    auctionBtn: ButtonSmall,
    auctionMoney: text,
    comWindow: CommonWindow,
    costIcon_1: ComCostIcon,
    costIcon_2: ComCostIcon,
    curAuctionMoney: text,
    desStr: text,
    desStr_2: text,
    itemCell: ComItemIcon,
    itemName: text,
    leftBtn: ButtonSmall,
    rightBtn: ButtonSmall,
    timeStr: text,
  },
  (m) =>
    dialog(
      { h: 620, frame: m.comWindow },
      stack(
        { h: 170 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: 18 },
          m.itemCell({ w: 120, h: 120 }),
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.itemName({ style: 'heading', size: 26 }),
            m.timeStr({ style: 'small' }),
          ),
        ),
      ),
      row(
        { gap: 10, h: 48 },
        m.desStr_2({ grow: true }),
        m.costIcon_1({ w: 38, h: 38 }),
        m.curAuctionMoney({ ...price, w: 190 }),
      ),
      row(
        { gap: 10, h: 48 },
        m.desStr({ grow: true }),
        m.costIcon_2({ w: 38, h: 38 }),
        m.auctionMoney({ ...price, color: COLOR.jade, w: 190 }),
      ),
      row(
        { gap: 40, justify: 'center', grow: true },
        m.leftBtn({ w: 130, h: 64 }),
        m.rightBtn({ w: 130, h: 64 }),
      ),
      m.auctionBtn({ w: 220, h: 76, align: 'center' }),
    ),
);
