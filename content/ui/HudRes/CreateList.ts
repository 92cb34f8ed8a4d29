// What can be built, in a strip over the foot of the map.
import { ButtonSmall, ComCostIcon, ComRedDot, RuleButton } from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  list,
  loader,
  movie,
  type PageSet,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * Draws the strip of buildings as a row of tappable cells. HudCreateList repeats CreateListCell,
 * which adds a background and a red dot to CreateListCellBase, where the content lies. The main
 * switch is CostCount: it tells how many prices show and also which button stands below them. This
 * size is shared by the cell and its base, so the base fills the cell exactly.
 */
const CELL = { w: 190, h: 316 } as const;
/**
 * One pair of pages serves all the plain switches of the cells, with off as page 0 and on as page
 * 1.
 */
const SWITCH = pages('off', 'on');

export const CreateCostItem = component('m79zc6', { costIcon: ComCostIcon, txtCost: text }, (m) =>
  row(
    { w: 84, h: 30, gap: 3 },
    m.costIcon({ w: 26, h: 26 }),
    m.txtCost({ style: 'number', size: 20, grow: true }),
  ),
);

/**
 * Prices and description begin at the same height, 178, so they exclude each other: the
 * description shows on page 0 of CostCount, the prices on the others.
 */
export const CreateListCellBase = component(
  '8ytrp',
  {
    TileSize: pages(6),
    ShowUpgrade: SWITCH,
    /** Prices, the same beside the button for several houses. */
    CostCount: pages(9),
    CanUpgrade: SWITCH,
    CreateModel: SWITCH,
    imgLoader: loader,
    btnTip: RuleButton,
    btnUpgrade: ButtonSmall,
    icon1: CreateCostItem,
    icon2: CreateCostItem,
    icon3: CreateCostItem,
    icon4: CreateCostItem,
    btnOneKey: ButtonSmall,
    txtName: text,
    txtExInfo: text,
    txtDesc: text,
    txtLevel: text,
    t0: movie,
  },
  (m) => {
    // Gives the pages with at least this many prices. Pages 1 to 4 are the count itself and 5 to 8
    // the same counts with btnOneKey, so priced(3) names 3, 7, 4 and 8. On page 6 there are two
    // prices and the button for several houses.
    const priced = (least: number): PageSet =>
      m.CostCount(...[1, 2, 3, 4].filter((count) => count >= least).flatMap((count) => [count, count + 4]));
    // Two items of 84 and a gap of 4 make 172, just what the cell of 190 leaves between its
    // margins of 9.
    const pair = (...parts: Box[]): Box => row({ gap: 4, h: 30 }, ...parts);
    // The two rows of prices end at 178 + 30 + 2 + 30 = 240, and the buttons begin at 316 - 8 - 58
    // = 250. Both buttons use that same place, which works because their pages of CostCount do not
    // overlap.
    return stack(
      CELL,
      // Pictures of buildings have empty borders.
      m.imgLoader({ w: 270, h: 210, top: -46 }),
      m.txtExInfo({ style: 'number', size: 20, right: 12, top: 112, w: 80, at: 'right' }),
      m.txtLevel({ style: 'number', size: 20, left: 12, top: 10, w: 80 }),
      m.txtName({ style: 'number', size: 22, at: 'center', left: 8, right: 8, top: 146, h: 32 }),
      column(
        { left: 9, right: 9, top: 178, gap: 2, show: priced(1) },
        pair(m.icon1({}), m.icon2({ show: priced(2) })),
        pair(m.icon3({ show: priced(3) }), m.icon4({ show: priced(4) })),
      ),
      m.txtDesc({
        style: 'light',
        size: 22,
        at: 'center',
        lines: 3,
        middle: true,
        left: 10,
        right: 10,
        top: 178,
        h: 84,
        show: m.CostCount(0),
        by: m.CreateModel.changes({ color: { 1: 0x9ff07c } }),
      }),
      m.btnOneKey({ left: 8, right: 8, bottom: 8, h: 58, show: m.CostCount(5, 6, 7, 8) }),
      m.btnUpgrade({
        left: 14,
        right: 14,
        bottom: 8,
        h: 58,
        show: [m.ShowUpgrade('on'), m.CostCount(0, 1, 2, 3, 4)],
      }),
      m.btnTip({ right: 4, top: 4, w: 56, h: 56 }),
      m.t0(),
    );
  },
);

/**
 * The red dot sits outside the base, so showing it touches no state of comBaseInfo.
 */
export const CreateListCell = button(
  't3d4u',
  { ShowRedDot: SWITCH, comBaseInfo: CreateListCellBase, redDot: ComRedDot },
  (m) =>
    stack(
      CELL,
      picture('CommonRes/dark')(FILL),
      m.comBaseInfo(FILL),
      m.redDot({ left: 0, top: -2, w: 32, h: 32, show: m.ShowRedDot('on') }),
    ),
);

/**
 * The board is 360 high and hangs 8 below the strip of 352, so its top edge meets that of the
 * strip. The list of 320 leaves room for cells of 316.
 */
export const HudCreateList = component('8ytrq', { lstCreate: list(CreateListCell) }, ({ lstCreate }) =>
  stack(
    { w: SCREEN.w, h: 352 },
    picture('HudRes/board')({ left: -6, right: -6, bottom: -8, h: 360 }),
    lstCreate({ layout: 'row', left: 16, right: 16, top: 14, h: 320, gap: 8 }),
  ),
);
