// The workshop: moulds are cast, pieces made from them, and rough stones refined.
import {
  BtnAdd,
  ButtonBig,
  ButtonSmall,
  CloseButton,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  RoundButton,
  TabButton,
} from '../CommonRes';
import {
  actions,
  type Box,
  button,
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  loader,
  onSilk,
  type Part,
  pages,
  picture,
  place,
  row,
  stack,
  tabs,
  text,
  title,
} from '../form';
import { EquipMateInfo, forge, heading, hint, sheet } from './shared';

/**
 * Builds a window with three pages behind tabs: one for moulds, one for making pieces and one for
 * refining stones. Each page is a column with a forge scene of fixed height and, below it, a part
 * that takes the remaining height. PageIndex picks the page; the making page and the stone page
 * have page members of their own, ViewModel and StonePage, which the layout doesn't tie to
 * PageIndex. Copies of one component, such as the mould cells, are told apart by their start
 * values. This size is shared by the three pages, so they agree in width and height.
 */
const PAGE = { w: 694, h: 1098 } as const;
/**
 * The side insets of 180 keep the title clear of the talent button, which is 168 wide and stands
 * 10 from the right edge, so it takes 178. The left inset matches, which keeps the title in the
 * middle. The stone page has no such button and overrides both insets with 60; its values must
 * follow the spread, or 180 would win.
 */
const TITLE = { style: 'title', size: 30, at: 'center', left: 180, right: 180, top: 10 } as const;

/** Opens the smiths' talents, and tells how much they have learned. */
export const BtnTalentPoint = button('oiil11', { txtName: text }, ({ txtName }) =>
  stack(
    { w: 168, h: 68 },
    picture('CommonRes/button1')(FILL),
    picture('CommonRes/star')({ w: 34, h: 34, left: 10 }),
    column(
      { left: 46, right: 10, top: 4, bottom: 6, justify: 'center' },
      txtName({ style: 'button', size: 22, at: 'center' }),
      title({ style: 'number', size: 22, at: 'center' }),
    ),
  ),
);

// Moulds --------------------------------------------------------------------------------------------------

export const EquipQualityMouldCell = button(
  'qcpv1m',
  { Quality: pages(7), IsSelected: pages('no', 'yes'), mIcon: ComItemIcon, comSpace: place },
  (m) =>
    stack(
      { w: 136, h: 136 },
      m.comSpace({ w: 2, h: 2, top: 67, untouchable: true }),
      picture('CommonRes/quality2')({
        ...FILL,
        left: 10,
        right: 10,
        top: 10,
        bottom: 10,
        by: m.Quality.pictures('CommonRes/quality'),
      }),
      m.mIcon({ untouchable: true, start: { HiddenBg: 1 } }),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
    ),
);

/**
 * The forge takes 450 and the gap 12, so 636 of the page's 1098 are left for the sheet. comSpace
 * is passed as the forge's fire, which puts it above both loaders but below the title, the button
 * and the cells; being untouchable, it takes no touches. The four cells start with Quality 2 to 5
 * in order, so the first position isn't quality 1. Together they are 544 wide in a row of 654,
 * which leaves about 37 between neighbours. epBar and its text fill the same box, with the text
 * second so that it stays readable over the bar.
 */
export const EquipArtifactMouldPage = component(
  '6zi5b',
  {
    bgLoader: loader,
    comSpace: place,
    bgExLoader: loader,
    btnMouldPos1: EquipQualityMouldCell,
    btnMouldPos2: EquipQualityMouldCell,
    btnMouldPos3: EquipQualityMouldCell,
    btnMouldPos4: EquipQualityMouldCell,
    btnEquipCollege: BtnTalentPoint,
    btnMouldMake: ButtonBig,
    mCollegeInfo: EquipMateInfo,
    mMarteInfo: EquipMateInfo,
    mCostPointInfo: EquipMateInfo,
    epBar: CommGreenBar,
    txtTitle: text,
    txtMouldComTitle: text,
    txtEquipCollegeAdd: text,
    txtEPTitle: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: 12 },
      forge(
        450,
        m.bgLoader,
        m.bgExLoader,
        m.comSpace({ w: 2, h: 2, top: 230, untouchable: true }),
        m.txtTitle(TITLE),
        m.btnEquipCollege({ right: 10, top: 10 }),
        row(
          { left: 20, right: 20, bottom: 16, justify: 'between' },
          m.btnMouldPos1({ start: { Quality: 2 } }),
          m.btnMouldPos2({ start: { Quality: 3 } }),
          m.btnMouldPos3({ start: { Quality: 4 } }),
          m.btnMouldPos4({ start: { Quality: 5 } }),
        ),
      ),
      sheet(
        { grow: true, justify: 'between' },
        m.txtMouldComTitle({ ...heading, at: 'center' }),
        m.mCollegeInfo,
        m.mMarteInfo,
        m.mCostPointInfo,
        stack({ h: 40 }, m.epBar(FILL), m.txtEPTitle({ style: 'light', at: 'center', ...FILL })),
        m.txtEquipCollegeAdd({ ...hint, lines: 1, color: COLOR.jade }),
        m.btnMouldMake({ align: 'center', purpose: 'main', w: 280, h: 84 }),
      ),
    ),
);

// Pieces --------------------------------------------------------------------------------------------------

export const EquipStoneDesLine = component(
  '6zi5c',
  { ViewIndex: pages(4), groupIdx: group, txtInfo: text },
  (m) =>
    row(
      { w: 600, h: 32, gap: 8 },
      m.groupIdx(stack({ w: 30, h: 30 }, picture('CommonRes/star')({ ...FILL, show: m.ViewIndex(1, 2, 3) }))),
      m.txtInfo({ size: 22, grow: true }),
    ),
);

/** A mould or a material, and whether there's enough of it. */
export const EquipMateralIcon = button(
  'qcpv1w',
  {
    Type: pages('mould', 'material', 'filled'),
    ShowName: pages('no', 'yes').from(1),
    ShowStatue: pages('no', 'yes').from(1),
    ShowDelete: pages('no', 'yes'),
    itemIcon: ComItemIcon,
    btnDel: CloseButton,
    txtName: text,
    txtCount: text,
  },
  (m) =>
    stack(
      { w: 170, h: 176 },
      picture('CommonRes/quality0')({ w: 104, h: 104, top: 0, show: m.Type('mould', 'material') }),
      picture('CommonRes/add')({ w: 52, h: 52, top: 26, show: m.Type('mould') }),
      m.itemIcon({ top: 0, show: m.Type('filled') }),
      m.btnDel({ w: 50, h: 50, right: 12, top: -14, show: m.ShowDelete('yes') }),
      m.txtName({
        style: 'light',
        size: 22,
        at: 'center',
        left: 0,
        right: 0,
        top: 108,
        h: 30,
        show: m.ShowName('yes'),
      }),
      m.txtCount({
        style: 'light',
        size: 22,
        at: 'center',
        left: -40,
        right: -40,
        top: 140,
        h: 32,
        show: m.ShowStatue('yes'),
      }),
    ),
);

/**
 * Model decides what stands in the circle: 'locked' and 'empty' share the plain frame and add a
 * lock or a plus, and 'filled' replaces the frame with the item and brings the delete button. The
 * item is untouchable, so touches go to the whole button and not to the icon. The selection mark
 * is 116 high at top -6 around a frame of 104, which leaves 6 above and 6 below. btnDel comes
 * after the mark so that it isn't covered. The name has no page condition and shows in all three
 * states.
 */
export const EquipStoneCircleIcon = button(
  'qcpv1v',
  {
    Model: pages('locked', 'empty', 'filled'),
    ViewIndex: pages(3),
    IsSelected: pages('no', 'yes'),
    itemIcon: ComItemIcon,
    btnDel: CloseButton,
    txtItemName: text,
  },
  (m) =>
    stack(
      { w: 150, h: 140 },
      picture('CommonRes/quality0')({ w: 104, h: 104, top: 0, show: m.Model('locked', 'empty') }),
      picture('CommonRes/lock')({ w: 48, h: 48, top: 28, show: m.Model('locked') }),
      picture('CommonRes/add')({ w: 48, h: 48, top: 28, show: m.Model('empty') }),
      m.itemIcon({ top: 0, untouchable: true, show: m.Model('filled') }),
      picture('CommonRes/selected')({
        w: 116,
        h: 116,
        top: -6,
        show: m.IsSelected('yes'),
      }),
      m.btnDel({ w: 50, h: 50, right: 2, top: -14, show: m.Model('filled') }),
      m.txtItemName({ style: 'light', size: 22, at: 'center', left: 0, right: 0, top: 108, h: 30 }),
    ),
);

/**
 * Shared by the mould and the stone chooser, so their icons stand in the same columns. On a page
 * 694 wide the insets of IN_PANEL leave 666; four gaps of 28 take 112, and each of the five
 * columns gets about 110. A wider icon or one more column needs this sum done again. "as const"
 * keeps words such as 'grid' as literal types instead of plain strings.
 */
const GRID = {
  layout: 'grid',
  columns: 5,
  gap: 28,
  rowGap: 66,
  selection: 'none',
  rowsAt: 'center',
} as const;
/**
 * Insets that keep a list within the panel picture, which fills the same box behind it. They share
 * no key with GRID, so the order in which the two are spread doesn't matter.
 */
const IN_PANEL = { left: 14, right: 14, top: 18, bottom: 14 } as const;

/** Something is chosen from the bag: what can be, and what to do with it. */
const choice = (name: Part, tip: Part, items: Part, ...buttons: Part[]): Box =>
  column(
    { ...FILL, gap: 10 },
    name,
    tip,
    stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), items),
    actions(...buttons),
  );

/**
 * The forge stays in view while ViewModel changes what lies below it: the sheet for making, or one
 * of two choosers. The three groups overlap in one stack, and the page condition sits on the box
 * inside each group, not on the group itself. IsNone serves both choosers: 'no' shows the list and
 * 'yes' a jump button in its place, so it has to be set again for whichever chooser is opened. The
 * outer icons start with Type 1, which is 'material', as pages count from 0. lstAttrib is 102
 * high: three lines of 32 with two gaps of 2 need 100.
 */
export const EquipArtifaceMakePage = component(
  '6zi5d',
  {
    ViewModel: pages('make', 'moulds', 'stones'),
    IsNone: pages('no', 'yes'),
    bgLoader: loader,
    comSpace: place,
    bgExLoader: loader,
    mIconLeft: EquipMateralIcon,
    mIconRight: EquipMateralIcon,
    mouldIcon: EquipMateralIcon,
    stoneIcon1: EquipStoneCircleIcon,
    stoneIcon2: EquipStoneCircleIcon,
    stoneIcon3: EquipStoneCircleIcon,
    lstAttrib: list(EquipStoneDesLine),
    btnEquipCollege: BtnTalentPoint,
    mCollegeInfo: EquipMateInfo,
    mMarteInfo: EquipMateInfo,
    mCostPointInfo: EquipMateInfo,
    btnMouldMake: ButtonBig,
    txtTitleInfo: text,
    txtEquipCollegeAdd: text,
    groupMain: group,
    btnMouldSelected: ButtonSmall,
    btnMouldCheck: ButtonSmall,
    btnMouldClose: ButtonSmall,
    btnMouldJump: ButtonSmall,
    txtTitleMould: text,
    txtMouldTip: text,
    lstMould: list(ComItemIcon),
    groupMould: group,
    btnStoneClose: ButtonSmall,
    btnStoneSelected: ButtonSmall,
    btnStoneJump: ButtonSmall,
    txtTitleStone: text,
    txtDescStone: text,
    txtStoneTip: text,
    lstStone: list(ComItemIcon),
    groupStone: group,
  },
  (m) =>
    column(
      { ...PAGE, gap: 12 },
      forge(
        450,
        m.bgLoader,
        m.bgExLoader,
        m.comSpace({ w: 2, h: 2, top: 200, untouchable: true }),
        m.btnEquipCollege({ right: 10, top: 10 }),
        m.mIconLeft({ left: 24, top: 96, start: { Type: 1 } }),
        m.mouldIcon({ top: 62 }),
        m.mIconRight({ right: 24, top: 96, start: { Type: 1 } }),
        row(
          { left: 90, right: 90, bottom: 12, justify: 'between' },
          m.stoneIcon1({ start: { ViewIndex: 0 } }),
          m.stoneIcon2({ start: { ViewIndex: 1 } }),
          m.stoneIcon3({ start: { ViewIndex: 2 } }),
        ),
      ),
      stack(
        { grow: true },
        m.groupMain(
          sheet(
            { ...FILL, show: m.ViewModel('make') },
            m.txtTitleInfo({ ...heading, at: 'center' }),
            m.lstAttrib({ h: 102, gap: 2, selection: 'none' }),
            m.mCollegeInfo,
            m.mMarteInfo,
            m.mCostPointInfo,
            m.txtEquipCollegeAdd({ ...hint, lines: 1, color: COLOR.jade }),
            m.btnMouldMake({ align: 'center', purpose: 'main', w: 280, h: 84 }),
          ),
        ),
        m.groupMould(
          stack(
            { ...FILL, show: m.ViewModel('moulds') },
            choice(
              m.txtTitleMould({ style: 'light', size: 26, at: 'center' }),
              m.txtMouldTip({ style: 'light', at: 'center' }),
              stack(
                FILL,
                m.lstMould({ ...IN_PANEL, ...GRID, show: m.IsNone('no') }),
                m.btnMouldJump({ w: 260, h: 76, show: m.IsNone('yes') }),
              ),
              m.btnMouldClose,
              m.btnMouldCheck,
              m.btnMouldSelected({ purpose: 'main' }),
            ),
          ),
        ),
        m.groupStone(
          stack(
            { ...FILL, show: m.ViewModel('stones') },
            choice(
              m.txtTitleStone({ style: 'light', size: 26, at: 'center' }),
              m.txtStoneTip({ style: 'light', at: 'center' }),
              stack(
                FILL,
                m.lstStone({ ...IN_PANEL, ...GRID, show: m.IsNone('no') }),
                m.btnStoneJump({ w: 260, h: 76, show: m.IsNone('yes') }),
                m.txtDescStone({
                  style: 'light',
                  at: 'center',
                  left: 20,
                  right: 20,
                  bottom: 12,
                  hidden: true,
                }),
              ),
              m.btnStoneClose,
              m.btnStoneSelected({ purpose: 'main' }),
            ),
          ),
        ),
      ),
    ),
);

// Stones --------------------------------------------------------------------------------------------------

/** What may come out, and how likely. */
export const EquipStoneRecIcon = component(
  'ow2r1x',
  { itemIcon: ComItemIcon, txtTitle: text, txtPercent: text, txtCount: text },
  (m) =>
    stack(
      { w: 150, h: 184 },
      m.itemIcon({ top: 0 }),
      m.txtTitle({ style: 'light', size: 22, at: 'center', left: 0, right: 0, top: 110, h: 30 }),
      m.txtPercent({ style: 'number', size: 26, at: 'center', left: 0, right: 0, top: 142, h: 36 }),
      m.txtCount({ w: 1, h: 1, hidden: true }),
    ),
);

/**
 * The controls fill the width exactly: 56 for removing, 40 for the count and 56 for adding make
 * 152. The insets line them up too: the buttons are 56 high and 18 from the bottom, the count is
 * 36 high and 28 from it, so all have their middle 46 above the bottom edge. Change one height and
 * its inset must change with it. Four of these take 608 of the 638 inside the sheet, which leaves
 * 10 between neighbours.
 */
export const EquipRoughStoneIcon = component(
  'vmvhn',
  { itemIcon: ComItemIcon, btnAdd: BtnAdd, btnDel: RoundButton, txtCount: text, txtName: text },
  (m) =>
    stack(
      { w: 152, h: 232 },
      m.itemIcon({ top: 0 }),
      m.txtName({ style: 'small', at: 'center', left: 0, right: 0, top: 108, h: 30 }),
      m.btnDel({ w: 56, h: 56, left: 0, bottom: 18 }),
      m.txtCount({ style: 'heading', at: 'center', w: 40, bottom: 28, h: 36 }),
      m.btnAdd({ w: 56, h: 56, right: 0, bottom: 18 }),
    ),
);

/**
 * Picture, gap and text take 40 + 4 + 96 = 140 of the 150, so 5 are left on either side. Here
 * title is a text member reached through m, not the title function imported from the form module.
 */
export const ItemCountCom = component('vmvhz', { imgLoader: loader, title: text }, (m) =>
  row(
    { w: 150, h: 44, gap: 4, justify: 'center' },
    m.imgLoader({ w: 40, h: 40 }),
    m.title({ size: 22, w: 96 }),
  ),
);

/**
 * StonePage has five pages and tabs gets five buttons, btnType0 to btnType4, in page order, so
 * adding a page means adding a button as well. Apart from the tabs, nothing in this layout depends
 * on StonePage: the same four results, four rough stones and four counts serve every page, and
 * their content has to be set anew when the page changes. The results are 184 high and stand 10
 * above the bottom of a forge of 370, so they begin at 176, and the description from 62 down must
 * end before that.
 */
export const EquipArtifactStonePage = component(
  'vmvh10',
  {
    StonePage: pages(5),
    bgLoader: loader,
    comSpace: place,
    bgExLoader: loader,
    stQuality1: EquipStoneRecIcon,
    stQuality2: EquipStoneRecIcon,
    stQuality3: EquipStoneRecIcon,
    stQuality4: EquipStoneRecIcon,
    btnWork: ButtonBig,
    stItem1: EquipRoughStoneIcon,
    stItem2: EquipRoughStoneIcon,
    stItem3: EquipRoughStoneIcon,
    stItem4: EquipRoughStoneIcon,
    btnType0: TabButton,
    btnType1: TabButton,
    btnType2: TabButton,
    btnType3: TabButton,
    btnType4: TabButton,
    menuButtons: group,
    stCount1: ItemCountCom,
    stCount2: ItemCountCom,
    stCount3: ItemCountCom,
    stCount4: ItemCountCom,
    btnReset: ButtonSmall,
    txtCountTitle: text,
    txtTopTitle: text,
    txtMaterTitle: text,
    txtStoneDesc: text,
    txtMaterDesc: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: 12 },
      m.menuButtons(tabs(m.StonePage, m.btnType0, m.btnType1, m.btnType2, m.btnType3, m.btnType4)),
      forge(
        370,
        m.bgLoader,
        m.bgExLoader,
        m.comSpace({ w: 2, h: 2, top: 250, untouchable: true }),
        m.txtTopTitle({ ...TITLE, left: 60, right: 60 }),
        m.txtStoneDesc({
          style: 'light',
          size: 24,
          at: 'center',
          lines: 2,
          middle: true,
          left: 50,
          right: 50,
          top: 62,
        }),
        row(
          { left: 28, right: 28, bottom: 10, justify: 'between' },
          m.stQuality1,
          m.stQuality2,
          m.stQuality3,
          m.stQuality4,
        ),
      ),
      sheet(
        { grow: true, justify: 'between' },
        m.txtMaterTitle({ ...heading, at: 'center' }),
        m.txtMaterDesc(hint),
        row({ justify: 'between' }, m.stItem1, m.stItem2, m.stItem3, m.stItem4),
        m.txtCountTitle({ style: 'small', at: 'center' }),
        row({ justify: 'between' }, m.stCount1, m.stCount2, m.stCount3, m.stCount4),
        row(
          { gap: 24, justify: 'center', h: 92 },
          m.btnReset({ w: 200, h: 76 }),
          m.btnWork({ purpose: 'main' }),
        ),
      ),
    ),
);

/**
 * The tabs are passed as tButton1, tButton2, tButton3, against the order in which the members are
 * declared, because the order of the arguments must follow the pages: 'moulds', 'pieces',
 * 'stones'. Swapping two of them would make a tab open another page than its own. The pages lie in
 * one stack, each filling the space left under the tabs, and each has a page name of its own, so
 * just one is shown at a time.
 */
export const EquipMainWnd = component(
  'c9zt0',
  {
    PageIndex: pages('moulds', 'pieces', 'stones'),
    comWindow: CommonFullScreenWnd,
    mouldPage: EquipArtifactMouldPage,
    artifactPage: EquipArtifaceMakePage,
    stonePage: EquipArtifactStonePage,
    tButton3: TabButton,
    tButton2: TabButton,
    tButton1: TabButton,
    menuGroup: group,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      m.menuGroup(tabs(m.PageIndex, m.tButton1, m.tButton2, m.tButton3)),
      stack(
        { grow: true },
        m.mouldPage({ ...FILL, show: m.PageIndex('moulds') }),
        m.artifactPage({ ...FILL, show: m.PageIndex('pieces') }),
        m.stonePage({ ...FILL, show: m.PageIndex('stones') }),
      ),
    ),
);
