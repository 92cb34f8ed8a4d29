// Buttons that show a price.
import { button, column, drawing, FILL, loader, type Part, pages, row, stack, text, title } from '../form';
import { COLOURS, carved, inside, RED_DOT } from './carved';
import { ComCostIcon, ComRedDot } from './labels';

/** Name above, price below. */
const priced = (cost: Part, price: Part): Part =>
  column(
    { ...inside, justify: 'center' },
    title({ style: 'button', size: 22, at: 'center' }),
    row({ gap: 6, justify: 'center' }, cost, price),
  );

/**
 * A 30 wide coin, the gap of 6 and these 92 make a group 128 wide, centred on a button of 220.
 * Callers that need less room spread it and set w after the spread, as BtnCostIcon does with 60.
 */
const price = { style: 'number', size: 22, w: 92 } as const;

/** Buys at once with cash. */
export const EMoneyButton = button(
  'pn4onv',
  { costCom: ComCostIcon, imgLoader: loader, txtCost: text },
  ({ costCom, imgLoader, txtCost }) =>
    carved(
      220,
      76,
      1,
      imgLoader(FILL),
      priced(costCom({ w: 30, h: 30, start: { Type: 2 } }), txtCost(price)),
    ),
  { price: 'costCom' },
);

/** Gives or takes an item; what it's for stands below. Without its ground it only tells. */
export const BtnCostIcon = button(
  'koghl7',
  { bgImage: loader, costIcon: ComCostIcon, hitLabel: text },
  ({ bgImage, costIcon, hitLabel }) =>
    stack(
      { w: 200, h: 76 },
      bgImage({ ...FILL, url: 'ui://CommonRes/button1' }),
      column(
        { ...inside, justify: 'center' },
        row({ gap: 6, justify: 'center' }, costIcon({ w: 32, h: 32 }), title({ ...price, w: 60 })),
        hitLabel({ style: 'button', size: 22, at: 'center' }),
      ),
    ),
  { price: 'costIcon' },
);

/**
 * The old price and the 2 high line across it share one stack, so a single condition on discount
 * takes both away and title stands alone. The last argument repeats the key costIcon as a string,
 * so renaming that piece means changing it in both places.
 */
export const BtnCostIcon_2 = button(
  'by4znc',
  { discount: pages('no', 'yes'), bgImage: loader, costIcon: ComCostIcon, title_1: text },
  ({ discount, bgImage, costIcon, title_1 }) =>
    carved(
      220,
      76,
      1,
      bgImage(FILL),
      row(
        { ...inside, gap: 6, justify: 'center' },
        costIcon({ w: 34, h: 34 }),
        column(
          { w: 120, justify: 'center' },
          stack(
            { show: discount('yes') },
            title_1({ style: 'light', size: 22, left: 0, top: 0 }),
            drawing({ left: 0, w: 56, h: 2, fill: 0xffb0a0 }),
          ),
          title({ style: 'button' }),
        ),
      ),
    ),
  { price: 'costIcon' },
);

/**
 * The column grows into what the 32 wide icon and the gap of 6 leave. The red dot hangs 6 over the
 * corner and has no condition here, so its visibility isn't tied to a page of this button.
 */
export const BtnCostIcon_3 = button(
  'tb93lv',
  { bgImage: loader, costIcon: ComCostIcon, redDot: ComRedDot, title_1: text },
  ({ bgImage, costIcon, redDot, title_1 }) =>
    carved(
      200,
      76,
      2,
      bgImage(FILL),
      row(
        { ...inside, gap: 6 },
        costIcon({ w: 32, h: 32 }),
        column(
          { grow: true, justify: 'center' },
          title({ style: 'button', size: 22 }),
          title_1({ style: 'light', size: 22 }),
        ),
      ),
      redDot({ right: -6, top: -6 }),
    ),
  { price: 'costIcon' },
);

/**
 * Type goes to carved in place of a fixed number, so the ground follows the page, and the pages
 * must keep the order of COLOURS. On IsFree 'yes' the icon and the amount vanish together, because
 * the condition sits on their row.
 */
export const CItemButton = button(
  'nnylcn',
  {
    IsFree: pages('no', 'yes'),
    ShowRedDot: RED_DOT,
    Type: pages(...COLOURS),
    costIcon: ComCostIcon,
    redDot: ComRedDot,
    txtCost: text,
  },
  ({ IsFree, ShowRedDot, Type, costIcon, redDot, txtCost }) =>
    carved(
      220,
      76,
      Type,
      column(
        { ...inside, justify: 'center' },
        title({ style: 'button', size: 22, at: 'center' }),
        row({ gap: 6, justify: 'center', show: IsFree('no') }, costIcon({ w: 30, h: 30 }), txtCost(price)),
      ),
      redDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
  { price: 'costIcon' },
);

/**
 * Shares priced with EMoneyButton, so a change there moves both. No start page is given to the
 * icon here.
 */
export const ItemCostButton = button(
  'cnzlpw',
  { costIcon: ComCostIcon, txtCost: text },
  ({ costIcon, txtCost }) => carved(220, 76, 1, priced(costIcon({ w: 30, h: 30 }), txtCost(price))),
  { price: 'costIcon' },
);

/**
 * Cost and free text lie in the same 180 by 30 box under opposite pages of IsFreeModel, so one of
 * them shows at a time and the title keeps its place. In desStr, at comes after the spread of
 * price and so wins.
 */
export const BtnTalentActive = button(
  'il9tw4',
  { IsFreeModel: pages('no', 'yes'), iconCost: ComCostIcon, txtCost: text, desStr: text },
  ({ IsFreeModel, iconCost, txtCost, desStr }) =>
    carved(
      220,
      76,
      0,
      column(
        { ...inside, justify: 'center' },
        title({ style: 'button', size: 22, at: 'center' }),
        stack(
          { w: 180, h: 30 },
          row(
            { ...FILL, gap: 6, justify: 'center', show: IsFreeModel('no') },
            iconCost({ w: 30, h: 30 }),
            txtCost(price),
          ),
          desStr({ ...FILL, ...price, at: 'center', text: '@51605', show: IsFreeModel('yes') }),
        ),
      ),
    ),
  { price: 'iconCost' },
);
