// What the shops sell: a card for each of the goods, and one for each heap of jade.
import { BtnCostIcon_2, BtnGiftShare, ButtonSmall, ComItemIcon } from '../CommonRes';
import { button, card, component, FILL, group, loader, pages, picture, row, stack, text } from '../form';

/** A ribbon across the upper left corner. */
const RIBBON = { left: -14, top: 8, h: 36 } as const;
/**
 * `left` and `right` stand after the spread so that they replace the sides of FILL and keep the
 * text off the ends of the ribbon. On the ribbon of 150 the text has 122, on the one of 250 it has
 * 222.
 */
const ribbon = { style: 'number', size: 22, at: 'center', ...FILL, left: 14, right: 14 } as const;
/**
 * The one space that all variants of the price share, so the card keeps its height whichever is
 * shown. When locked, the text takes the upper 28 and the lock the lower 44, which leaves 6 of the
 * 78 between them.
 */
const BUTTON = { w: 194, h: 78 } as const;

/**
 * One card for the gift lists of both shop windows, steered by two independent controls. costType
 * chooses what stands in the button space: the price button, the plain button, the share button,
 * or text and lock together. sellType 'sold' lays a shade with a blue ribbon over the card and
 * leaves costType as it was, so the button stays in place underneath. The fixed heights 128, 58,
 * 28 and 78 add up to 292 of the 340; gaps and edges must fit into the other 48.
 */
export const ShopGiftCell = component(
  'sh0p01',
  {
    costType: pages('refused', 'price', 'locked', 'share'),
    sellType: pages('open', 'sold'),
    itemIcon: ComItemIcon,
    itemNameLabel: text,
    buyNumGroup: group,
    numLabel: text,
    disGroup: group,
    hitLabel1: text,
    gqDesStr: text,
    sellDes: text,
    costBtn: BtnCostIcon_2,
    noCostBtn: ButtonSmall,
    shareBtn: BtnGiftShare,
  },
  (m) =>
    card(
      {
        w: 214,
        h: 340,
        over: [
          m.disGroup(stack({ ...RIBBON, w: 150 }, picture('CommonRes/ribbon')(FILL), m.hitLabel1(ribbon))),
          stack(
            { ...FILL, left: 4, right: 4, top: 4, bottom: 4, show: m.sellType('sold') },
            picture('CommonRes/shade')(FILL),
            stack(
              { left: 0, right: 0, h: 52 },
              picture('CommonRes/ribbonBlue')(FILL),
              m.sellDes({ style: 'number', size: 26, at: 'center', ...FILL, left: 20, right: 20 }),
            ),
          ),
        ],
      },
      stack({ h: 128 }, m.itemIcon({ bottom: 0 })),
      m.itemNameLabel({ style: 'heading', size: 22, lines: 2, middle: true, at: 'center', h: 58 }),
      m.buyNumGroup(stack({ h: 28 }, m.numLabel({ style: 'small', at: 'center', ...FILL }))),
      stack(
        BUTTON,
        m.costBtn({ ...FILL, show: m.costType('price') }),
        m.noCostBtn({ ...FILL, show: m.costType('refused') }),
        m.shareBtn({ ...FILL, show: m.costType('share') }),
        m.gqDesStr({
          style: 'small',
          at: 'center',
          left: 0,
          right: 0,
          top: 0,
          h: 28,
          show: m.costType('locked'),
        }),
        picture('CommonRes/lock')({ w: 44, h: 44, bottom: 0, show: m.costType('locked') }),
      ),
    ),
);

/** A heap of jade for real money, or for a share. */
export const ShopCoinCell = button(
  'sh0p02',
  {
    showDouble: pages('no', 'yes'),
    isShare: pages('no', 'yes'),
    itemIcon: loader,
    numLabel: text,
    hitLabel1: text,
    btn: ButtonSmall,
    shareBtn: BtnGiftShare,
    shareNumStr: text,
  },
  (m) =>
    card(
      {
        w: 326,
        h: 284,
        over: [
          stack(
            { ...RIBBON, w: 250, show: m.showDouble('yes') },
            picture('CommonRes/ribbon')(FILL),
            m.hitLabel1(ribbon),
          ),
        ],
      },
      stack(
        { h: 146 },
        picture('CommonRes/glow')({ w: 200, h: 200, untouchable: true }),
        m.itemIcon({ w: 150, h: 120, bottom: 0 }),
      ),
      m.numLabel({ style: 'heading', size: 26, at: 'center' }),
      stack(
        { w: 220, h: 68 },
        m.btn({ ...FILL, purpose: 'pay', untouchable: true, show: m.isShare('no') }),
        row(
          { ...FILL, gap: 8, show: m.isShare('yes') },
          m.shareBtn({ w: 120, h: 66, untouchable: true }),
          m.shareNumStr({ style: 'small', lines: 2, middle: true, grow: true, h: 60 }),
        ),
      ),
    ),
);
