// The dragon's visit as a page of the activities: the player's damage with its boxes, what points buy, and which alliances
// fight bravest.
import {
  ButtonSmall,
  CheckButton,
  CMTitleLabel,
  ComAwardIcon,
  ComCostIcon,
  CommGreenBar,
  ComRankCell_2,
  RuleButton,
  TabButton,
} from '../CommonRes';
import {
  besideText,
  button,
  column,
  component,
  emptyText,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  place,
  row,
  SCENE,
  sheetPage,
  spare,
  stack,
  tabs,
  text,
} from '../form';
import { WorldBossBattleInfoLine, WorldBossBoxCell } from './shared';

/**
 * Builds a page with a banner, three tabs and three layers, steered by two switches that don't
 * depend on each other. PageType picks the layer: damage, exchange or alliances. ActState matters
 * in the banner and inside the damage layer, where it swaps the running fight for a panel that
 * waits for the next one. The main layout first makes these parts as constants, from the inside
 * out, and puts them together at the end. This button and the exchange cell are the pieces it uses
 * along the way.
 */
export const BtnGoWorld = button('mj9ot8', { desStr_0: text, desStr_1: text }, (m) =>
  stack(
    { w: 250, h: 88 },
    picture('CommonRes/button0')(FILL),
    m.desStr_0({ style: 'button', size: 26, at: 'center', left: 14, right: 14, top: 10 }),
    m.desStr_1({ style: 'light', size: 22, at: 'center', left: 14, right: 14, bottom: 12 }),
  ),
);

/**
 * Three parts share the row: the award, the texts, which take the width that is left, and a column
 * of 190 for the price and the button. btnSelected shows only on the page `yes` of ShowTip. The
 * price text is held to 136 so that it fits beside its icon within the 190.
 */
export const WorldBossExchangeCell = component(
  'gs1ulf',
  {
    ShowTip: pages('no', 'yes'),
    btnExchange: ButtonSmall,
    btnSelected: CheckButton,
    iconCost: ComCostIcon,
    iconAward: ComAwardIcon,
    txtTitle: text,
    txtCount: text,
    txtCostNum: text,
  },
  (m) =>
    stack(
      { w: 660, h: 150 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 20, right: 18, bottom: 6, gap: GAP.near },
        m.iconAward,
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.txtTitle({ style: 'heading', size: 24 }),
          m.txtCount({ style: 'small' }),
          m.btnSelected({ w: 240, h: 48, show: m.ShowTip('yes') }),
        ),
        column(
          { w: 190, gap: GAP.tight, justify: 'center' },
          row(
            { gap: GAP.tight, justify: 'center' },
            m.iconCost,
            m.txtCostNum({ style: 'heading', size: 22, w: 136 }),
          ),
          m.btnExchange({ w: 180, align: 'center', purpose: 'claim' }),
        ),
      ),
    ),
);

/** Where the boxes stand below the bar. */
const BOXES = [0, 200, 400, 600];

/**
 * The member desStr_0 is marked `spare`: it's declared, but the layout gives it no place. The tab
 * buttons and the groups are declared in another order than they're shown in, so only the layout
 * below tells what stands where.
 */
export const WorldBossActivityCell = component(
  'gs1ule',
  {
    PageType: pages('damage', 'exchange', 'alliances'),
    ActState: pages('away', 'here'),
    ShowJump: pages('no', 'yes'),
    adLoader: loader,
    btnRule: RuleButton,
    bgTitleLoader: loader,
    actTitleLoader: loader,
    titleCell: CMTitleLabel,
    comSpace: place,
    lstAwards: list(ComAwardIcon),
    desStr_0: spare(text),
    grouFree: group,
    btnViewMore: ButtonSmall,
    txtBossKArmy: text,
    desStr_1: text,
    lstInfo: list(WorldBossBattleInfoLine),
    noLog: text,
    txtTotalDamage: text,
    barDamage: CommGreenBar,
    btnBox1: WorldBossBoxCell,
    btnBox2: WorldBossBoxCell,
    btnBox3: WorldBossBoxCell,
    btnBox4: WorldBossBoxCell,
    groupBox: group,
    btnJump: BtnGoWorld,
    groupRun: group,
    btnAwardView: ButtonSmall,
    btnDamageRank: ButtonSmall,
    infoGroup: group,
    lstExchange: list(WorldBossExchangeCell),
    unionRankList: list(ComRankCell_2),
    noDateStr: text,
    desStr_2: text,
    txtLastTime: text,
    btnPage3: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupPage: group,
    unionAuctionBtn: ButtonSmall,
  },
  (m) => {
    // The order here pairs the boxes with BOXES by index, so btnBox1 stands at the left end and
    // btnBox4 at the right. A fifth box would need a fifth entry there, or it would fall back to 0
    // and cover the first.
    const boxes = [m.btnBox1, m.btnBox2, m.btnBox3, m.btnBox4];
    // Its time is known while it's here.
    const show = m.ActState('here');
    // The title, the time left and the army's text share the one condition `show`, so the banner
    // keeps only its picture, the rules and perhaps the jump while nothing is on. The jump button
    // goes by ShowJump instead and can appear in either state.
    const banner = stack(
      { h: 216 },
      m.adLoader({ ...FILL, ...SCENE }),
      m.bgTitleLoader({ left: 0, top: 12, w: 350, h: 56, show }),
      m.actTitleLoader({ left: 14, top: 14, w: 50, h: 50, show }),
      m.desStr_2({ style: 'number', size: 22, left: 72, top: 22, w: 150, show }),
      m.txtLastTime({ style: 'number', size: 24, at: 'right', left: 226, top: 20, w: 110, show }),
      m.txtBossKArmy({ style: 'light', left: 20, bottom: 16, w: 380, show }),
      m.btnRule({ right: 14, top: 12 }),
      m.btnJump({ right: 14, bottom: 14, show: m.ShowJump('yes') }),
    );
    // The boxes stand at 5, 205, 405 and 605, each 5 to the right of its entry in BOXES, and begin
    // 40 below the top of the bar. The group is 146 high because a box of 104 placed at 40 reaches
    // down to 144. The list comes last, with noLog as its text for having no entries.
    const fight = column(
      { ...FILL, gap: GAP.near },
      m.txtTotalDamage({ style: 'heading', size: 26, at: 'center' }),
      m.groupBox(
        stack(
          { h: 146 },
          m.barDamage({ left: 42, right: 42, top: 0 }),
          ...boxes.map((box, i) => box({ left: (BOXES[i] ?? 0) + 5, top: 40 })),
        ),
      ),
      besideText(m.desStr_1({ style: 'heading', grow: true }), m.btnViewMore),
      listPanel(m.lstInfo, { gap: 0, selection: 'none' }, emptyText(m.noLog)),
    );
    // Shown in place of the fight. comSpace is only a spot of 10 by 10, 215 above the bottom of
    // the panel, so whatever is put into it takes its position from that spot and not from the
    // panel's size.
    const away = column(
      { ...FILL, gap: GAP.near },
      stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), m.comSpace({ w: 10, h: 10, bottom: 215 })),
      m.titleCell({ align: 'center' }),
      m.lstAwards({
        layout: 'row',
        h: 130,
        w: 560,
        align: 'center',
        rowsAt: 'center',
        gap: 30,
        selection: 'none',
      }),
    );
    // The groups for the fight and for the wait fill the same stack, and ActState shows one of
    // them. The row of three buttons stands outside that stack, so it's there in both states, and
    // it leaves only with the whole layer. Each group gets the fields of a finished stack spread
    // into its options, which is how it comes by its condition and its content.
    const damage = column(
      { ...FILL, gap: GAP.near, show: m.PageType('damage') },
      stack(
        { grow: true },
        m.groupRun({ ...stack({ ...FILL, show: m.ActState('here') }, fight) }),
        m.grouFree({ ...stack({ ...FILL, show: m.ActState('away') }, away) }),
      ),
      m.infoGroup(
        row(
          { h: 72, gap: GAP.near, justify: 'center' },
          m.btnAwardView({ w: 210 }),
          m.btnDamageRank({ w: 210 }),
          m.unionAuctionBtn({ w: 210 }),
        ),
      ),
    );
    // The banner and the tabs stay on all three pages; only the layers in the growing stack
    // change. btnPage1 to btnPage3 have to be passed in the order of the pages in PageType, though
    // they're declared the other way round.
    return sheetPage(
      banner,
      m.groupPage(tabs(m.PageType, m.btnPage1, m.btnPage2, m.btnPage3)),
      stack(
        { grow: true },
        damage,
        column({ ...FILL, show: m.PageType('exchange') }, listPanel(m.lstExchange, { selection: 'none' })),
        column(
          { ...FILL, show: m.PageType('alliances') },
          listPanel(m.unionRankList, { selection: 'none' }, emptyText(m.noDateStr)),
        ),
      ),
    );
  },
);
