// Shared rows and cells of lists.
import {
  type Box,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  type FlowOptions,
  group,
  type Look,
  list,
  loader,
  type PagesPiece,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { CommGreenBar } from './bars';
import {
  BtnCostIcon_3,
  ButtonBig,
  ButtonSmall,
  CloseButton,
  EMoneyButton,
  RuleButton,
  SecondTabButton,
  SubPageLightButton,
  WxBtn,
} from './buttons';
import { ComGodBestIcon, ComHeroIconSmall } from './heroIcons';
import { ComAwardIcon, ComItemIcon, ComTweenAwardIcon } from './itemIcons';
import { ArmyTypeIcon, CMTitleLabel, ComCostIcon, ComServerTitle, laurel, trendArrow } from './labels';
import { ComPlayerHeadIcon, ComUnionIcon } from './playerIcons';

/**
 * Full width of a list row. Less the side margins of inside, 16 each, it leaves 608 for the
 * contents of a strip.
 */
const WIDTH = 640;
/**
 * Shared by many switches below. 'off' is index 0 and 'on' is index 1, so swapping them would turn
 * every one of those switches round.
 */
const OFF_ON = pages('off', 'on');
/**
 * The margins come after FILL so that they replace its edges. Top and bottom take 20 together: a
 * strip of 132 has 112 left inside, enough for the lists of 108 that stand in it.
 */
const inside = { ...FILL, left: 16, right: 16, top: 10, bottom: 10 };

/** A strip of parchment with things beside each other. */
export const strip = (h: number, ...parts: Part[]): Box =>
  stack({ w: WIDTH, h }, picture('CommonRes/row')(FILL), row({ ...inside, gap: 14 }, ...parts));

/** Texts below each other, in the room that is left. */
const lines = (...parts: Part[]): Box => column({ grow: true, w: 120, gap: 4, justify: 'center' }, ...parts);

/** One thin line of text: name at the left, values at the right. */
export const line = (options: FlowOptions, ...parts: Part[]): Box =>
  row({ w: 560, h: 40, gap: 10, pad: [0, 12], ...options }, ...parts);

/** Better and worse values have colours of their own. */
const value = { style: 'body', at: 'right', w: 130, markup: true } as const;

// ---- attributes ----------------------------------------------------------------------------------------------------

const TREND = pages('same', 'up', 'down');
/**
 * Index 1 is the page that shows the arrow, although the pieces made from it are named
 * hideJianTou. In trend an arrow is given two conditions, 'shown' here and its own way in TREND.
 * No arrow is tied to 'same', so a value without change has none.
 */
const ARROW = pages('hidden', 'shown');
/** Green and upwards, or red and downwards. */
const trend = (shown: typeof ARROW, way: typeof TREND): Box =>
  stack(
    { w: 26, h: 26 },
    trendArrow(0, 26, [shown('shown'), way('up')]),
    trendArrow(1, 26, [shown('shown'), way('down')]),
  );

/**
 * The value, the arrow box of 26 and two gaps of 10 take 156 of the 560, and the description grows
 * into the rest less the padding. The w of 110 must follow the spread of value, or its 130 would
 * win.
 */
export const ComAttrCell_0 = component(
  'wt88kq',
  { hideJianTou: ARROW, jianTouType: TREND, txtDesc: text, txtValue: text },
  (m) =>
    line(
      { h: 34 },
      m.txtDesc({ grow: true }),
      m.txtValue({ ...value, w: 110 }),
      trend(m.hideJianTou, m.jianTouType),
    ),
);

/**
 * On 'one' the description and the second value go, and a name with a single value stays. With
 * both shown, the fixed parts take 28 + 70 + 190 + 90 and four gaps of 10, so 418 of 600. The name
 * gets what remains less the padding, which makes it the first to suffer when a column is widened.
 */
export const ComAttrCell_1 = component(
  'chyej3',
  {
    hideState: pages('both', 'one'),
    loadIcon: loader,
    txtAttrName: text,
    txtDesc: text,
    txtValue: text,
    txtValue_2: text,
  },
  (m) =>
    line(
      { w: 600, h: 32 },
      m.loadIcon({ w: 28, h: 28 }),
      m.txtAttrName({ grow: true }),
      m.txtValue({ ...value, w: 70 }),
      m.txtDesc({ style: 'small', w: 190, show: m.hideState('both') }),
      m.txtValue_2({ ...value, w: 90, color: COLOR.jade, show: m.hideState('both') }),
    ),
);

/**
 * The list starts with the height of one ComAttrCell_1, 32, and followHeight ties the height of
 * the whole block to it. That option is the key of the piece as a string, so both must be renamed
 * together. ComAttrCell_1 is read while the module loads and has to be declared above.
 */
export const ComAttrCell_2 = component(
  'dcm3nv',
  { list: list(ComAttrCell_1), titleIR: CMTitleLabel },
  (m) =>
    column({ w: 600, gap: 8 }, m.titleIR({ align: 'center' }), m.list({ h: 32, gap: 0, selection: 'none' })),
  { followHeight: 'list' },
);

/**
 * Reads from left to right as name, first value, arrow, second value. Both values are 130 wide, so
 * the arrows of rows below each other stand in one column. They take 260, the arrow 26 and three
 * gaps 30, which leaves 284 of the 600 for the name and the padding.
 */
export const ComAttrCell_3 = component(
  'jvv808',
  { hideJianTou: ARROW, jianTouType: TREND, txtDesc: text, txtValue_0: text, txtValue_1: text },
  (m) =>
    line(
      { w: 600, h: 32 },
      m.txtDesc({ grow: true }),
      m.txtValue_0({ ...value, w: 130 }),
      trend(m.hideJianTou, m.jianTouType),
      m.txtValue_1({ ...value, w: 130 }),
    ),
);

/**
 * Built like ComAttrCell_2, with a plain heading and a gap of 10 between rows. The start height of
 * 32 is that of one ComAttrCell_3, so change the two together.
 */
export const ComAttrCell_4 = component(
  'd8v5pg',
  { list: list(ComAttrCell_3), titleDes: text },
  (m) =>
    column(
      { w: 600, gap: 8 },
      m.titleDes({ style: 'heading' }),
      m.list({ h: 32, gap: 10, selection: 'none' }),
    ),
  { followHeight: 'list' },
);

/**
 * Returns a new component for each id. The empty options keep the 560 by 40 of line, and the text
 * grows across it.
 */
const textLine = (id: string) =>
  component(id, { txtDesc: text }, ({ txtDesc }) => line({}, txtDesc({ grow: true })));

/**
 * ComHeroRentCell lists this one at a height of 130 without gaps. At 40 a line that shows three
 * lines and a quarter of the next, so a higher line would show fewer.
 */
export const ComAttrCell_5 = textLine('ldyo0s');
export const ComAttrCell_6 = textLine('y866fj');
export const ComAttrCell_7 = textLine('r3kx9s');

/**
 * The extra value has a fixed width of 90 and shows on UseSlot 'on'. Its jade comes after the
 * spread of value, which sets no colour itself.
 */
export const EquipAttribLine = component(
  'tbb7rf',
  { Quality: pages(7), UseSlot: OFF_ON, txtExtend: text, txtName: text, txtValue: text },
  (m) =>
    line(
      {},
      m.txtName({ grow: true }),
      m.txtValue({ ...value, w: 110 }),
      m.txtExtend({ ...value, w: 90, color: COLOR.jade, show: m.UseSlot('on') }),
    ),
);

/**
 * Index 0 is 'no', so a locked line is dimmed to 0.55. 'yes' has no entry because full strength is
 * what the text has without a change. Putting the pages in another order would dim the unlocked
 * lines.
 */
export const GodBeastAttribLine = component(
  'zy40e4',
  { IsUnlocked: pages('no', 'yes'), Model: pages(3), txtDesc: text },
  ({ IsUnlocked, txtDesc }) =>
    line({}, txtDesc({ grow: true, by: IsUnlocked.changes({ alpha: { 0: 0.55 } }) })),
);

/**
 * Narrowed to 300 so that it fits NewArmyAttribInfo, whose inside is 340 - 32 = 308 wide. The
 * added amount has 90 at the right and is hidden while ShowAdd is 'off'. Its style follows the
 * spread, so 'number' replaces the 'body' of value.
 */
export const ComArmyAttribCell = component('nde6wt', { ShowAdd: OFF_ON, txtValue: text, txtAdd: text }, (m) =>
  line(
    { w: 300 },
    m.txtValue({ grow: true, style: 'light' }),
    m.txtAdd({ ...value, style: 'number', w: 90, show: m.ShowAdd('on') }),
  ),
);

/**
 * Four lines of 40 with three gaps of 4 are 172 high, and inside leaves 180 of the 200. A fifth
 * line would not fit without a higher box. The lines are passed without options and so keep the
 * size they were built with.
 */
export const NewArmyAttribInfo = component(
  'hxgy3v',
  {
    imgAttribBg: loader,
    txtHp: ComArmyAttribCell,
    txtAtk: ComArmyAttribCell,
    txtDef: ComArmyAttribCell,
    txtSpeed: ComArmyAttribCell,
  },
  (m) =>
    stack(
      { w: 340, h: 200 },
      picture('CommonRes/shade')(FILL),
      m.imgAttribBg(FILL),
      column({ ...inside, gap: 4 }, m.txtHp, m.txtAtk, m.txtDef, m.txtSpeed),
    ),
);

// ---- rewards -----------------------------------------------------------------------------------------------------

/** Icons with room for names of two lines below them. */
export const ComAwardLine = component(
  'gle1lb',
  { cell_1: ComAwardIcon, cell_2: ComAwardIcon, cell_3: ComAwardIcon, cell_4: ComAwardIcon },
  (m) =>
    row(
      { gap: 36, pad: [0, 12], h: 166 },
      ...[m.cell_1, m.cell_2, m.cell_3, m.cell_4].map((cell) => cell({ align: 'start' })),
    ),
);

/**
 * Measures for placing the cells by hand. The gap also goes to the row in CommonGetRewardLine, so
 * computed places and laid out places agree; side has to match the width of a ComTweenAwardIcon.
 */
const REWARD = { side: 120, gap: 28, most: 4 } as const;
/**
 * Width of count cells with gaps between them but none after the last: 1 gives 120, 2 gives 268, 3
 * gives 416 and 4 gives 564. It is meant for counts from 1, as 0 would give -28.
 */
const widthOf = (count: number): number => count * (REWARD.side + REWARD.gap) - REWARD.gap;

/** Fewer than four can stand in the middle. */
export const CommonGetRewardLine = component(
  'sewh2z',
  {
    NumCount: pages(5).from(4),
    cell_1: ComTweenAwardIcon,
    cell_2: ComTweenAwardIcon,
    cell_3: ComTweenAwardIcon,
    cell_4: ComTweenAwardIcon,
  },
  (m) => {
    // Half of the room that is free beside count cells, then one step of 148 for each cell before
    // this one. With two cells, (564 - 268) / 2 = 148, so they start at 148 and 296. With one it
    // starts at 222, and with three they start at 74, 222 and 370. y stays 0.
    const at = (place: number, count: number): [number, number] => [
      (widthOf(REWARD.most) - widthOf(count)) / 2 + place * (REWARD.side + REWARD.gap),
      0,
    ];
    // The page number is the number of rewards. Pages 1 to 3 move the cells; 4 needs no entry,
    // since four cells from the left already fill the 564, and it is the page the line starts
    // with. The places are worked out for all four cells on each of these pages, also for those
    // beyond the count, so the page doesn't hide the cells that are left over.
    return row(
      { gap: REWARD.gap, h: 186 },
      ...[m.cell_1, m.cell_2, m.cell_3, m.cell_4].map((cell, place) =>
        cell({
          align: 'start',
          by: m.NumCount.changes({ xy: { 1: at(place, 1), 2: at(place, 2), 3: at(place, 3) } }),
        }),
      ),
    );
  },
);

/** A goal, its rewards and the button to claim them. */
export const ComAwardGetCell = component(
  'teew2q',
  { getBtn: ButtonBig, jinduStr: text, list: list(ComItemIcon), titleDes: text },
  (m) =>
    stack(
      { w: WIDTH, h: 196 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 20, right: 20, top: 10 },
        m.titleDes({ style: 'heading', size: 24, grow: true }),
        m.jinduStr({ at: 'right', w: 170 }),
      ),
      row(
        { left: 20, right: 20, bottom: 16, gap: 12 },
        m.list({ layout: 'row', grow: true, h: 108 }),
        m.getBtn({ w: 170 }),
      ),
    ),
);

/**
 * The box at the right holds three things for three pages: the condition as text, the button to
 * claim, or the check mark. Sharing one box of 160 keeps the middle column equally wide in each
 * state. Inside the strip 176 are free in height, and the text of 62, the gap of 4 and the awards
 * of 104 use 170 of them.
 */
export const FunOpenListCell = component(
  'i3s9yi',
  {
    Statue: pages('waiting', 'ready', 'taken'),
    btnGet: ButtonBig,
    imgLoader: loader,
    lstAward: list(ComAwardIcon),
    txtFunDesc: text,
    txtFunOpen: text,
  },
  (m) =>
    strip(
      196,
      m.imgLoader({ w: 128, h: 128 }),
      lines(
        m.txtFunDesc({ style: 'heading', size: 24, lines: 2, middle: true, h: 62 }),
        m.lstAward({ layout: 'row', h: 104, gap: 10, selection: 'none' }),
      ),
      stack(
        { w: 160, h: 150 },
        m.txtFunOpen({
          style: 'small',
          lines: 4,
          at: 'center',
          middle: true,
          ...FILL,
          show: m.Statue('waiting'),
        }),
        m.btnGet({ w: 160, show: m.Statue('ready') }),
        picture('CommonRes/checkOn')({ show: m.Statue('taken') }),
      ),
    ),
);

/**
 * The picture and the gap take 134 of the 190, which leaves 56 for the name. A taller picture
 * would push the name out of the cell.
 */
export const CommonFunOpenUnlockCell = component('b1figf', { imgLoader: loader, txtFunName: text }, (m) =>
  column(
    { w: 190, h: 190, gap: 6, justify: 'center' },
    m.imgLoader({ w: 128, h: 128, align: 'center' }),
    m.txtFunName({ style: 'number', size: 24, at: 'center' }),
  ),
);

/**
 * The pages have numbers and count from 0, so the check mark belongs to the third of the four. On
 * the others the icon stands alone.
 */
export const KMAwardCell_2 = component('lcab01', { getState: pages(4), itemIconCell: ComItemIcon }, (m) =>
  stack(
    { w: 120, h: 140 },
    m.itemIconCell({ top: 4 }),
    picture('CommonRes/checkOn')({ show: m.getState(2) }),
  ),
);

/**
 * The width of 300 is half of what TeShuMCAwardCell offers, so two of these stand side by side
 * there. Icon and item both start at top 8, and the name runs below them across the whole width.
 */
export const McCityAwardCell = component(
  'c4g1k9',
  { headType: pages(2), cityNameStr: text, itemIR: ComItemIcon, loadIcon: loader },
  (m) =>
    stack(
      { w: 300, h: 150 },
      picture('CommonRes/row')(FILL),
      m.loadIcon({ left: 12, w: 130, h: 100, top: 8 }),
      m.itemIR({ right: 20, top: 8 }),
      m.cityNameStr({ style: 'small', at: 'center', left: 12, right: 12, bottom: 8 }),
    ),
);

/**
 * Two cells of 300 and a gap of 12 take 612 of the 620, so a wider cell would break the grid. The
 * start height of 320 holds two rows, 150 + 12 + 150 = 312; from there the height of the block
 * follows the list.
 */
export const TeShuMCAwardCell = component(
  'hgpm6n',
  { list: list(McCityAwardCell), titleCell: CMTitleLabel },
  (m) => column({ w: 620, gap: 8 }, m.titleCell, m.list({ layout: 'grid', columns: 2, h: 320, gap: 12 })),
  { followHeight: 'list' },
);

// ---- ranks -------------------------------------------------------------------------------------------------------

const PLACE = pages('others', 'first', 'second', 'third', 'own');
/**
 * The extra page in front moves 'first' from index 1 to 2. Whoever uses these pages with place has
 * to pass 2 as well, or the laurels go to the wrong ranks.
 */
const PLACE_OR_NONE = pages('none', 'others', 'first', 'second', 'third', 'own');
/**
 * The laurel lies below and the label over it, in a square of 76. The default for first suits
 * PLACE, where 'others' is at 0 and 'first' at 1. Laurels count on from that index, so first,
 * second and third must stay next to each other and in this order.
 */
const place = (label: Part, index: PagesPiece, first = 1): Part =>
  stack({ w: 76, h: 76 }, laurel(index, first), label);
/**
 * Fills the square of place, so the number is centred on the laurel whatever its length.
 */
const placeText = { style: 'number', size: 26, at: 'center', ...FILL } as const;
/**
 * A fixed width keeps the scores of all rows at one right edge and leaves the names the same room
 * in each row.
 */
const score = { style: 'heading', size: 24, at: 'right', w: 170 } as const;

/** A frame around the player's own row. */
const own = (index: PagesPiece<'own'>): Part =>
  picture('CommonRes/selected')({ ...FILL, show: index('own') });

/**
 * Both row kinds below use this one definition, because portrait asks for its exact type. A third
 * page would need a third picture in portrait, or the box would stay empty on it.
 */
const RANK_TYPE = pages('player', 'alliance');

/** A ranked player's head, or the emblem of a ranked alliance. */
const portrait = (head: Piece<Look>, emblem: Piece<Look>, type: typeof RANK_TYPE): Box =>
  stack(
    { w: 96, h: 96 },
    head({ ...FILL, show: type('player') }),
    emblem({ ...FILL, show: type('alliance') }),
  );

/**
 * In the 608 inside, the place takes 76, the portrait 96, the score 170 and three gaps 42, which
 * leaves 224 for the texts. The server title lies over the last 110 of the name's line while
 * CSModel is 'on', so a long name can run beneath it. Its top of 2 centres 30 in 34. Backgrounds
 * and the own frame come first in the stack, so they stay behind the contents.
 */
export const ComRankCell = component(
  'wsyqxx',
  {
    CSModel: OFF_ON,
    RankIcon: pages(4),
    rankType: RANK_TYPE,
    rankindex: PLACE,
    areaIcon: loader,
    cellBg: loader,
    huizhangIcon: ComUnionIcon,
    indexLabel: text,
    localLabel: text,
    nameLabel: text,
    powerLabel: text,
    serverName: ComServerTitle,
    userIcon: ComPlayerHeadIcon,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 118 },
      picture('CommonRes/row')(FILL),
      m.cellBg(FILL),
      own(m.rankindex),
      row(
        { ...inside, gap: 14 },
        place(m.indexLabel(placeText), m.rankindex),
        portrait(m.userIcon, m.huizhangIcon, m.rankType),
        lines(
          stack(
            { h: 34 },
            m.nameLabel({ style: 'heading', size: 24, ...FILL }),
            m.serverName({ w: 110, h: 30, top: 2, right: 0, show: m.CSModel('on') }),
          ),
          row(
            { gap: 6 },
            m.areaIcon({ w: 24, h: 24, url: 'ui://CommonRes/place' }),
            m.localLabel({ style: 'small', grow: true }),
          ),
        ),
        m.powerLabel(score),
      ),
    ),
);

/**
 * Makes one component for each id from the same pieces. RankIndex has the page 'none', so place
 * gets 2: index 2 is 'first', 3 'second' and 4 'third'. The frame goes by the page name 'own' and
 * needs no such shift. The name grows into the 224 that place, portrait, score and gaps leave.
 */
const rankRow = (id: string) =>
  component(
    id,
    {
      RankIndex: PLACE_OR_NONE,
      rankType: RANK_TYPE,
      huizhangIcon: ComUnionIcon,
      loadBg: loader,
      txtName: text,
      txtRank: text,
      txtScore: text,
      userIcon: ComPlayerHeadIcon,
    },
    (m) =>
      stack(
        { w: WIDTH, h: 118 },
        picture('CommonRes/row')(FILL),
        m.loadBg(FILL),
        own(m.RankIndex),
        row(
          { ...inside, gap: 14 },
          place(m.txtRank(placeText), m.RankIndex, 2),
          portrait(m.userIcon, m.huizhangIcon, m.rankType),
          m.txtName({ style: 'heading', size: 24, grow: true }),
          m.txtScore(score),
        ),
      ),
  );

/**
 * Shares its pieces and layout with ComRankCell_4. A layout for just one of them has to leave
 * rankRow.
 */
export const ComRankCell_2 = rankRow('cig0i2');
export const ComRankCell_4 = rankRow('ik6bgl');

/**
 * Place and gap take 90 of the 608, so the rewards have 518 for their row. PLACE starts its
 * laurels at index 1, which is the default of place.
 */
export const ComRankCell_3 = component(
  'ydy71l',
  { RankIndex: PLACE, list: list(ComItemIcon), txtRank: text },
  (m) => strip(132, place(m.txtRank(placeText), m.RankIndex), m.list({ layout: 'row', grow: true, h: 108 })),
);

/** What some ranks win. */
export const ComRankAwardCell = component(
  'x4dg9d',
  { RankIndex: pages('others', 'first', 'second', 'third'), txtRank: text, listAward: list(ComItemIcon) },
  (m) =>
    strip(
      132,
      place(m.txtRank(placeText), m.RankIndex),
      m.listAward({ layout: 'row', gap: 8, grow: true, h: 108 }),
    ),
);

// ---- items to use, buy and find ------------------------------------------------------------------------------------

const USE_OR_BUY = pages('use', 'buy');
/**
 * ActModel decides which of two buttons fills the same box of 180 by 76, so name and description
 * keep their width when it changes. Both buttons are narrowed to 180, EMoneyButton from the 220 it
 * is built with. The icon is passed without options and keeps its own size.
 */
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
          m.btnUse({ w: 180, start: { ButtonColor: 3 }, show: m.ActModel('use') }),
          m.btnBuy({ w: 180, show: m.ActModel('buy') }),
        ),
      ),
  );

/**
 * Same build as CommResourceLine under another id, so code that fills one can treat the other
 * alike: the names of the pieces are equal.
 */
export const ItemUseCell = itemRow('jej2l4');
export const CommResourceLine = itemRow('noii66');

/**
 * On 'one' an icon and its name show, on 'several' the list in their place. The list ends 80
 * before the right edge: the check box needs 52 and the margin 16, so 12 stay free between them.
 * State is independent of that: 'shown' has no box, 'open' an empty one, 'chosen' the mark and the
 * gold frame. The frame is the last in the stack, hence no fill and untouchable, so that it
 * neither covers the items nor takes their taps.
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
          m.btnUse({ w: 180, start: { ButtonColor: 3 }, show: m.ButtonModel('use', 'shop') }),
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

// ---- auction ---------------------------------------------------------------------------------------------------------

export const ComAuctionListCell = component(
  'gi1n7n',
  {
    auctionState: pages(6),
    btnState: pages('both', 'buy', 'bid', 'nothing', 'over'),
    hideTime: pages('sold', 'running'),
    buyPlayerName: text,
    desStr: text,
    itemCell: ComItemIcon,
    jingPaiBtn: BtnCostIcon_3,
    loadAuctionIcon: loader,
    moneyStr: text,
    nameStr: text,
    timeStr: text,
    yiKouJiaBtn: BtnCostIcon_3,
  },
  (m) =>
    strip(
      186,
      column(
        { w: 130, gap: 4, justify: 'center' },
        m.itemCell({ align: 'center' }),
        m.timeStr({ style: 'small', lines: 2, at: 'center', show: m.hideTime('running') }),
      ),
      lines(
        row(
          { gap: 8 },
          m.nameStr({ style: 'heading', size: 24, lines: 2, middle: true, h: 60, grow: true }),
          m.loadAuctionIcon({ w: 40, h: 40, show: m.auctionState(1, 2, 3, 4, 5) }),
        ),
        m.buyPlayerName({ style: 'small' }),
        row(
          { gap: 8, show: m.hideTime('sold') },
          m.desStr({ style: 'small', w: 90 }),
          m.moneyStr({ style: 'heading', size: 24, grow: true }),
        ),
      ),
      column(
        { gap: 6, justify: 'center' },
        m.yiKouJiaBtn({ w: 190, h: 74, show: m.btnState('both', 'buy') }),
        m.jingPaiBtn({ w: 190, h: 74, show: m.btnState('both', 'bid') }),
      ),
    ),
);

/**
 * tabType picks one of three views that lie over each other in the stack at the bottom: all lots,
 * the player's own with tabs of their own, or the share. The line with the cash belongs to the
 * first two. The texts for empty lists sit in wrappers that carry the tab condition, so the
 * visibility of the text itself isn't bound to the tab. rebateGroup and getGroup wrap their parts
 * so that each can be handled as one.
 */
export const ComAuctionCell = component(
  'f27n14ykd',
  {
    auctionType: pages('alliance', 'world'),
    tabType: pages('lots', 'mine', 'share'),
    loadBg: loader,
    loadTitle: loader,
    loadTitle_2: loader,
    loadTitle_3: loader,
    costIcon_3: ComCostIcon,
    ruleBtn: RuleButton,
    tabList: list(SecondTabButton),
    allList: list(ComAuctionListCell),
    minTabList: list(SubPageLightButton),
    myAuctionList: list(ComAuctionListCell),
    loadBox: loader,
    costIcon_1: ComCostIcon,
    costIcon_2: ComCostIcon,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    allMoneyStr: text,
    addMoneyStr: text,
    loadTip: loader,
    desStr_4: text,
    getGroup: group,
    rebateGroup: group,
    noDateStr: text,
    noDateStr_2: text,
    cashValue: text,
    timeStr: text,
  },
  (m) => {
    // One line of the share: label, coin and amount, 56 high. Two of them with the gap of 10 are
    // 122, which fits the column of 130 that holds them.
    const sum = (label: Part, coin: Part, amount: Part): Box =>
      row({ gap: 12, h: 56, justify: 'center' }, label, coin, amount);
    // Both amounts are 200 wide. As the labels (220) and coins (40) are equal too, each line is
    // 484 wide with its gaps, and centring puts coins and amounts exactly below each other. A
    // width changed in one line alone would shift them.
    const big = { style: 'heading', size: 30, w: 200 } as const;
    // The column keeps 1210 - 182 - 16 = 1012 in height. Tabs, cash line and two gaps take 126, so
    // the stack grows to 886 when they show. At the sides 28 each leave 694, in which rows of 640
    // are centred. myAuctionList starts at 76, below its tabs of 66 and a space of 10.
    return stack(
      { w: 750, h: 1210 },
      m.loadBg({ left: 0, right: 0, top: 0, h: 170 }),
      m.loadTitle({ w: 260, h: 150, top: 10 }),
      m.loadTitle_3({ w: 260, h: 150, top: 10 }),
      m.timeStr({ style: 'light', size: 24, left: 24, w: 240, top: 120 }),
      m.ruleBtn({ right: 20, top: 16 }),
      column(
        { left: 28, right: 28, top: 182, bottom: 16, gap: 10 },
        m.tabList({ layout: 'row', h: 66, rowsAt: 'center', selection: 'single' }),
        row(
          { gap: 8, h: 40, justify: 'center', show: m.tabType('lots', 'mine') },
          m.desStr_4({ at: 'right', grow: true }),
          m.costIcon_3({ w: 34, h: 34, start: { Type: 2 } }),
          m.cashValue({ style: 'heading', size: 26, grow: true }),
        ),
        stack(
          { grow: true, h: 400 },
          m.allList({ ...FILL, rowsAt: 'center', gap: 8, selection: 'none', show: m.tabType('lots') }),
          m.minTabList({
            layout: 'row',
            left: 0,
            right: 0,
            top: 0,
            h: 66,
            rowsAt: 'center',
            show: m.tabType('mine'),
          }),
          m.myAuctionList({
            ...FILL,
            top: 76,
            rowsAt: 'center',
            gap: 8,
            selection: 'none',
            show: m.tabType('mine'),
          }),
          stack(
            { ...FILL, show: m.tabType('lots') },
            m.noDateStr_2({ size: 26, lines: 2, at: 'center', middle: true, ...FILL }),
          ),
          stack(
            { ...FILL, show: m.tabType('mine') },
            m.noDateStr({ size: 26, lines: 2, at: 'center', middle: true, ...FILL }),
          ),
          stack(
            { left: 20, right: 20, top: 20, h: 560, show: m.tabType('share') },
            picture('CommonRes/sheet')(FILL),
            m.loadTitle_2({ w: 260, h: 60, top: 24 }),
            m.loadBox({ w: 150, h: 150, top: 70 }),
            m.loadTip({ w: 44, h: 44, top: 30, right: 30 }),
            m.rebateGroup(
              column(
                { left: 40, right: 40, top: 250, h: 130, gap: 10 },
                sum(
                  m.desStr_1({ at: 'right', w: 220 }),
                  m.costIcon_1({ w: 40, h: 40, start: { Type: 2 } }),
                  m.allMoneyStr(big),
                ),
                sum(
                  m.desStr_2({ at: 'right', w: 220 }),
                  m.costIcon_2({ w: 40, h: 40, start: { Type: 2 } }),
                  m.addMoneyStr({ ...big, color: COLOR.jade }),
                ),
              ),
            ),
            m.getGroup(m.desStr_3({ lines: 3, at: 'center', left: 40, right: 40, top: 420, h: 100 })),
          ),
        ),
      ),
    );
  },
);

// ---- people ------------------------------------------------------------------------------------------------------------

export const ComHeroRentCell = component(
  'pwfxou',
  {
    isSelected: OFF_ON,
    attrList: list(ComAttrCell_5),
    headIcon: ComPlayerHeadIcon,
    heroIcon: ComHeroIconSmall,
    playerName: text,
    rentNum: text,
  },
  (m) =>
    stack(
      strip(
        240,
        m.heroIcon,
        lines(
          row(
            { gap: 10 },
            m.headIcon({ w: 72, h: 72 }),
            lines(m.playerName({ style: 'heading', size: 24 }), m.rentNum({ style: 'small' })),
          ),
          m.attrList({ h: 130, gap: 0 }),
        ),
      ),
      drawing({
        ...FILL,
        fillAlpha: 0,
        line: 5,
        lineColor: COLOR.gold,
        radius: 10,
        untouchable: true,
        show: m.isSelected('on'),
      }),
    ),
);

/** What a member is doing, in the colour of its page. */
export const TeamTaskNote = component('tn0te1', { showType: pages('asks', 'done'), desStr: text }, (m) =>
  stack(
    { w: 120, h: 30 },
    picture('CommonRes/footing')(FILL),
    m.desStr({ style: 'light', size: 20, at: 'center', ...FILL, left: 4, right: 4 }),
  ),
);

/**
 * The pages of iconState exclude each other: 'leader' has the medal, 'me' the frame, 'member'
 * neither, so a leader set to 'me' shows no medal. The note is 30 high and stands on the bottom
 * edge, over the lower part of the head, because it comes last in the stack.
 */
export const TeamTaskHeadCell = component(
  'qkmmvm',
  {
    iconState: pages('member', 'leader', 'me'),
    showDesCell: OFF_ON,
    playerIcon: ComPlayerHeadIcon,
    showDes: TeamTaskNote,
  },
  (m) =>
    stack(
      { w: 120, h: 124 },
      m.playerIcon({ left: 5, top: 10 }),
      picture('CommonRes/medal1')({ w: 44, h: 44, left: -4, top: -4, show: m.iconState('leader') }),
      picture('CommonRes/selected')({ left: 0, top: 5, w: 120, h: 120, show: m.iconState('me') }),
      m.showDes({ bottom: 0, show: m.showDesCell('on') }),
    ),
);

/**
 * The head is 124 high and the name starts at 126, just below it. 126 + 54 = 180 is the full
 * height, so a higher head cell has to move the name and the cell's own height.
 */
export const TeamTaskHeadNameCell = component('oo88ms', { headCell: TeamTaskHeadCell, nameStr: text }, (m) =>
  stack(
    { w: 120, h: 180 },
    m.headCell({ top: 0 }),
    m.nameStr({ style: 'small', at: 'center', lines: 2, left: 0, right: 0, top: 126, h: 54 }),
  ),
);

/**
 * The icon keeps its own size, and the mark comes after it so that it lies on top in the corner.
 */
export const GodBeastSelectCell = component('hkpkd1', { IsView: OFF_ON, iconGodBeast: ComGodBestIcon }, (m) =>
  stack(
    { w: 150, h: 176 },
    m.iconGodBeast,
    picture('CommonRes/checkOn')({ w: 36, h: 36, right: 2, top: 2, show: m.IsView('on') }),
  ),
);

/**
 * The two icons stand at the ends and the centred text takes the room between them, so icons of
 * equal width keep it in the middle of the 280.
 */
export const ComKeZhiCell = component(
  'tjo0kl',
  { desStr: text, leftIcon: ArmyTypeIcon, rightIcon: ArmyTypeIcon },
  (m) => row({ w: 280, h: 56, gap: 8 }, m.leftIcon, m.desStr({ at: 'center', grow: true }), m.rightIcon),
);

// ---- notes, tips and messages --------------------------------------------------------------------------------------------

export const ComLanguageCell = component(
  'inba83',
  { IsCurrent: OFF_ON, isChoose: OFF_ON, nameStr: text },
  (m) =>
    stack(
      { w: 560, h: 76 },
      picture('CommonRes/row')(FILL),
      drawing({ ...FILL, fill: COLOR.gold, fillAlpha: 0.35, radius: 8, show: m.isChoose('on') }),
      m.nameStr({ style: 'heading', at: 'center', left: 70, right: 70 }),
      picture('CommonRes/checkOn')({ right: 20, show: m.IsCurrent('on') }),
    ),
);

/**
 * The time has 150 and the gap 14, which leaves 444 of the 608 for the two lines of text. The
 * strip of 100 gives them 80 in height.
 */
export const EmperorGiftRecordCell = component('lyg8fr', { desStr: text, timeDes: text }, (m) =>
  strip(
    100,
    m.desStr({ lines: 2, grow: true, markup: true }),
    m.timeDes({ style: 'small', at: 'right', w: 150 }),
  ),
);

/** A toast. */
export const TipsLabelView = component(
  'cwg723',
  {
    hasIcon: pages('no', 'yes'),
    BgModel: pages(2),
    bgLine: loader,
    loadIcon: loader,
    label: text,
    label_3: text,
    label_2: text,
  },
  (m) => {
    // Shared by three labels, so that a toast looks the same with an icon or without. Two of them
    // set at again after the spread, which replaces 'center'.
    const words = { style: 'light', size: 26, at: 'center', markup: true } as const;
    // hasIcon chooses between two sets of texts: label alone, or label_2 and label_3 around the
    // icon. Whoever sets the page has to fill the matching texts, as the others are hidden. Text
    // before the icon is set to the right and text after it to the left, so both touch the icon
    // and read as one sentence. BgModel swaps the ground between shade and ribbon, and bgLine lies
    // over either.
    return stack(
      { w: 640, h: 64 },
      picture('CommonRes/shade')({ ...FILL, show: m.BgModel(0) }),
      picture('CommonRes/ribbon')({ ...FILL, show: m.BgModel(1) }),
      m.bgLine(FILL),
      m.label({ ...words, left: 20, right: 20, show: m.hasIcon('no') }),
      row(
        { ...inside, gap: 8, show: m.hasIcon('yes') },
        m.label_2({ ...words, grow: true, at: 'right' }),
        m.loadIcon({ w: 44, h: 44 }),
        m.label_3({ ...words, grow: true, at: 'left' }),
      ),
    );
  },
);

/**
 * The text grows in both directions with its content and is held at left 0, so a long message runs
 * out to the right of the 560 and isn't wrapped.
 */
export const RollContentCell = component('x0vqzz', { desStr: text }, ({ desStr }) =>
  stack({ w: 560, h: 44 }, desStr({ style: 'light', left: 0, markup: true, autoSize: 'both' })),
);

/**
 * The inner stack gives the message 700 - 20 - 80 = 600, and the 80 at the right keep it clear of
 * the close button. The cell starts at left 0 of that stack, so its places count from there and
 * not from the edge of the bar.
 */
export const RollContentCellBg = component(
  't5jwo3',
  { closeBtn: CloseButton, contentCell: RollContentCell },
  (m) =>
    stack(
      { w: 700, h: 64 },
      picture('CommonRes/shade')(FILL),
      stack({ left: 20, right: 80, h: 44 }, m.contentCell({ left: 0 })),
      m.closeBtn({ right: 0 }),
    ),
);

/** As high as its text needs. */
const skillNote = (name: Part, desc: Box, ...more: Part[]): Box =>
  stack(
    { w: 560, h: 190 },
    picture('CommonRes/panel')(FILL),
    column({ left: 36, right: 36, top: 28, bottom: 28, gap: 10 }, name, desc, ...more),
  );

/**
 * The description takes its height from its text, and followHeight names it as the piece the note
 * grows with. Margins of 36 at both sides leave 488 for a line. A rename of txtDesc has to reach
 * the string too.
 */
export const CommonHeroSkillDescCell = component(
  'pc9elk',
  { txtName: text, txtDesc: text },
  (m) =>
    skillNote(
      m.txtName({ style: 'heading' }),
      m.txtDesc({ lines: 2, grow: true, autoSize: 'height', markup: true }),
    ),
  { followHeight: 'txtDesc' },
);

/**
 * The line about the lock stands below the description and shows on 'yes'. The description doesn't
 * grow here, as it would take the room of that line. The height follows txtDesc and not desStr, so
 * a change of IsLocked doesn't alter it.
 */
export const CommonGodBeastSkillDescInfo = component(
  'vzyr27',
  { IsLocked: pages('no', 'yes'), txtName: text, txtDesc: text, desStr: text },
  (m) =>
    skillNote(
      m.txtName({ style: 'heading' }),
      m.txtDesc({ lines: 2, autoSize: 'height', markup: true }),
      m.desStr({ style: 'small', color: COLOR.vermilion, show: m.IsLocked('yes') }),
    ),
  { followHeight: 'txtDesc' },
);

/**
 * The text is as high as the row, and middle centres it, so one line or three stand level with the
 * picture. It gets 560 - 56 - 10 = 494 in width.
 */
export const NewArmyTipInfo = component('vgfgp2', { imgTip: loader, txtTip: text }, (m) =>
  row(
    { w: 560, h: 84, gap: 10 },
    m.imgTip({ w: 56, h: 56 }),
    m.txtTip({ style: 'light', lines: 3, middle: true, h: 84, grow: true }),
  ),
);

/** Slides out at the edge of the screen. */
export const WxBtnMainCell = component(
  'e4qf0',
  { btnType: pages('closed', 'open'), bg: loader, bnt_0: WxBtn, showBtn: ButtonSmall },
  (m) =>
    stack(
      { w: 214, h: 96 },
      picture('CommonRes/dark')({ ...FILL, right: 64 }),
      m.bg({ ...FILL, right: 64 }),
      m.bnt_0({ left: 15, top: 16 }),
      m.showBtn({ right: 0, top: 14, w: 64, h: 68 }),
    ),
);
