// Items to use, buy and find.
import { COLOR, component, drawing, FILL, list, loader, pages, picture, row, stack, text } from '../form';
import { CommGreenBar } from './bars';
import { ButtonBig, ButtonSmall } from './buttons';
import { ComAwardIcon, ComItemIcon } from './itemIcons';
import { ComCostIcon } from './labels';
import { EMoneyButton } from './priceButtons';
import { inside, lines, OFF_ON, strip, WIDTH } from './strips';

/**
 * Builds the rows that pair an item with what can be done about it: use it, buy it, choose it, go
 * where it is found, or see how far a cost is met. Named members hold the data, and page sets
 * decide which boxes are visible. Buttons that exclude one another share one slot 180 wide, so a
 * change of page swaps the button while the words beside it stay put. In AccessCell the pages
 * 'use' and 'shop' both show btnUse, so the page and not the button tells them apart. In
 * ComResLine one Flag drives mark, button and text colour together: 'enough' gives the tick and
 * leaves the colour alone.
 */
const USE_OR_BUY = pages('use', 'buy');
const itemRow = (id: string) =>
  component(
    id,
    {
      ActModel: USE_OR_BUY,
      btnBuy: EMoneyButton,
      btnUse: ButtonBig,
      itemIcon: ComItemIcon,
      txtDesc: text,
      txtName: text,
    },
    (m) =>
      strip(
        136,
        m.itemIcon,
        lines(m.txtName({ style: 'heading', size: 24 }), m.txtDesc({ style: 'small', lines: 3 })),
        stack(
          { w: 180, h: 76 },
          m.btnUse({ w: 180, show: m.ActModel('use') }),
          m.btnBuy({ w: 180, show: m.ActModel('buy') }),
        ),
      ),
  );

/**
 * This row and CommResourceLine come from the same factory and differ in their id alone, so their
 * members have the same names and a change in itemRow alters both. ActModel page 0, 'use', shows
 * btnUse and page 1, 'buy', shows btnBuy. The factory runs while the module loads, so it has to
 * stay above these two lines.
 */
export const ItemUseCell = itemRow('jej2l4');
export const CommResourceLine = itemRow('noii66');

/**
 * Two independent page sets meet here. ItemModel picks the content: 'one' shows itemIcon with
 * txtName, 'several' shows lstItems and hides both. State picks the mark for either content:
 * 'shown' has none, 'open' the empty box, 'chosen' the tick and the golden outline. The list lies
 * outside the row and stops 80 short of the right edge, which keeps the check box clear. The
 * outline comes last to lie over everything, and is untouchable so that it does not catch touches
 * meant for the icons below it.
 */
export const ItemSelectCell = component(
  'b0pc5d',
  {
    ItemModel: pages('one', 'several'),
    State: pages('shown', 'open', 'chosen'),
    itemIcon: ComAwardIcon,
    lstItems: list(ComAwardIcon),
    txtName: text,
  },
  (m) =>
    stack(
      { w: WIDTH - 40, h: 132 },
      picture('CommonRes/row')(FILL),
      row(
        { ...inside, gap: 18 },
        m.itemIcon({ show: m.ItemModel('one') }),
        m.txtName({ style: 'heading', size: 24, grow: true, show: m.ItemModel('one') }),
        stack(
          { w: 52, h: 52 },
          picture('CommonRes/checkOff')({ show: m.State('open') }),
          picture('CommonRes/checkOn')({ show: m.State('chosen') }),
        ),
      ),
      m.lstItems({ layout: 'row', left: 16, right: 80, h: 108, show: m.ItemModel('several') }),
      drawing({
        ...FILL,
        fillAlpha: 0,
        line: 4,
        lineColor: COLOR.gold,
        radius: 8,
        untouchable: true,
        show: m.State('chosen'),
      }),
    ),
);

/** Where an item can be had. */
export const AccessCell = component(
  'wfnkjv',
  {
    ButtonModel: pages('jump', 'cash', 'use', 'shop'),
    IsRecommend: OFF_ON,
    btnEMoney: EMoneyButton,
    btnJump: ButtonSmall,
    btnUse: ButtonBig,
    iconItem: ComAwardIcon,
    iconLoader: loader,
    txtTitle: text,
  },
  (m) =>
    stack(
      { w: 600, h: 128 },
      picture('CommonRes/row')(FILL),
      row(
        { ...inside, gap: 14 },
        stack(
          { w: 104, h: 104 },
          m.iconLoader({ ...FILL, left: 8, right: 8, top: 8, bottom: 8 }),
          m.iconItem,
          picture('CommonRes/thumb')({ w: 40, h: 40, left: -8, top: -8, show: m.IsRecommend('on') }),
        ),
        m.txtTitle({ style: 'heading', size: 24, lines: 2, middle: true, grow: true }),
        stack(
          { w: 180, h: 76 },
          m.btnJump({ w: 180, h: 72, show: m.ButtonModel('jump') }),
          m.btnEMoney({ w: 180, show: m.ButtonModel('cash') }),
          m.btnUse({ w: 180, show: m.ButtonModel('use', 'shop') }),
        ),
      ),
    ),
);

/** What an upgrade needs: a resource and how much of it there is, or another building. */
export const ComResLine = component(
  'vpncsl',
  {
    Flag: pages('missing', 'enough', 'waiting', 'goThere').from(1),
    ResModel: pages('resource', 'other'),
    bar: CommGreenBar,
    btnJump: ButtonSmall,
    iconCost: ComCostIcon,
    imgLoader: loader,
    txtInfo: text,
  },
  (m) =>
    stack(
      { w: 620, h: 76 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 8, gap: 12 },
        stack(
          { w: 52, h: 52 },
          m.iconCost({ ...FILL, show: m.ResModel('resource') }),
          m.imgLoader({ ...FILL, show: m.ResModel('other') }),
        ),
        stack(
          { grow: true, w: 100, h: 40 },
          m.bar(FILL),
          m.txtInfo({
            ...FILL,
            left: 10,
            right: 10,
            style: 'light',
            at: 'center',
            by: m.Flag.changes({ color: { 0: 0xffa08a, 2: 0xffa08a, 3: 0xffa08a } }),
          }),
        ),
        stack(
          { w: 150, h: 64 },
          picture('CommonRes/checkOn')({ show: m.Flag('enough') }),
          picture('CommonRes/lock')({ w: 40, h: 40, show: m.Flag('waiting') }),
          m.btnJump({ w: 150, h: 60, show: m.Flag('missing', 'goThere') }),
        ),
      ),
    ),
);
