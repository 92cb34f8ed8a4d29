// The realm from inside, on three pages: news, resources and decrees.
import {
  ButtonBig,
  ButtonSmall,
  ComCostIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  strip,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  besideText,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  group,
  list,
  listPanel,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import {
  band,
  EmperorHeadCell,
  EmperorResCell_2,
  EmperorResSmall,
  EmperorSkillIcon,
  EmperorUserIcon,
} from './shared';

/** What a page has for itself, below the tabs. */
const PAGE = { w: 694, h: 1100 } as const;

/**
 * The row picture comes first, so the parts given lie over it. Only the height is set here: the
 * width comes from the column around it, and a part has to bring its own place, as the texts and
 * rows in EmperorSubInfoPage do.
 */
const paper = (h: number, ...parts: Part[]): Box => stack({ h }, picture('CommonRes/row')(FILL), ...parts);

// ---- news --------------------------------------------------------------------------------------------------------

export const InteriorRecordCell = component('iw0sv7', { txtDesc: text, txtTime: text }, (m) =>
  strip(
    92,
    m.txtTime({ style: 'small', lines: 2, middle: true, w: 130, h: 60 }),
    m.txtDesc({ lines: 2, middle: true, grow: true, markup: true }),
  ),
);

/**
 * The three fixed blocks take 300 + 118 + 166 = 584 of the page's 1100, so the heading, the gaps
 * and the list share the other 516. In the top block headIcon is 218 high and 14 above the bottom,
 * so it begins at 300 - 14 - 218 = 68, clear of the band that ends at 52. In the second block
 * txtDesc stops 170 from the right because editBtn covers 130 + 18 = 148 there. In the third, the
 * upper row ends at 78 and the lower one begins at 166 - 14 - 66 = 86, which leaves 8 between
 * them.
 */
export const EmperorSubInfoPage = component(
  'nthjh',
  {
    costCell_2: ComCostIcon,
    loadBg: loader,
    guoKeBtn: ButtonSmall,
    donationRankBtn: ButtonSmall,
    headIcon: EmperorUserIcon,
    jumpBtn: ButtonSmall,
    donationBtn: ButtonSmall,
    damageBtn: ButtonSmall,
    editBtn: ButtonSmall,
    desStr_1: text,
    txtDesc: text,
    desStr_0: text,
    myMoneyDes: text,
    myMoney: text,
    guoKeMoney: text,
    list: list(InteriorRecordCell),
    nationStr: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      stack(
        { h: 300 },
        m.loadBg({ ...FILL, fill: 'cover' }),
        band(
          { left: 0, right: 0, top: 0, h: 52 },
          m.nationStr({ style: 'number', size: 26, at: 'center', ...FILL, left: 20, right: 20 }),
        ),
        m.headIcon({ bottom: 14 }),
      ),
      paper(
        118,
        m.desStr_1({ style: 'small', left: 20, top: 8, w: 400 }),
        m.txtDesc({ lines: 2, middle: true, left: 20, right: 170, top: 40, bottom: 12 }),
        m.editBtn({ w: 130, h: 60, right: 18, title: '@alliance.write' }),
      ),
      paper(
        166,
        row(
          { left: 20, right: 20, top: 12, h: 66, gap: GAP.near },
          m.costCell_2({ w: 42, h: 42 }),
          column(
            { grow: true, justify: 'center' },
            m.myMoneyDes({ style: 'small' }),
            m.myMoney({ style: 'heading', size: 24 }),
          ),
          m.jumpBtn({ w: 150, title: '@21437' }),
          m.damageBtn({ w: 200, purpose: 'danger' }),
        ),
        row(
          { left: 20, right: 20, bottom: 14, h: 66, gap: GAP.near },
          m.guoKeBtn({ w: 150 }),
          m.guoKeMoney({ style: 'heading', size: 24, grow: true }),
          m.donationRankBtn({ w: 150 }),
          m.donationBtn({ w: 200, purpose: 'main' }),
        ),
      ),
      m.desStr_0({ style: 'heading', at: 'center' }),
      listPanel(m.list, { empty: '@23088' }),
    ),
);

// ---- resources ---------------------------------------------------------------------------------------------------

export const EmperorResRecordCell = component(
  'mynper',
  {
    desStr: text,
    recost_0: EmperorResSmall,
    recost_1: EmperorResSmall,
    recost_2: EmperorResSmall,
    recost_3: EmperorResSmall,
  },
  (m) =>
    stack(
      { w: 640, h: 142 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 18, right: 18, top: 10, bottom: 12, gap: GAP.tight, justify: 'center' },
        m.desStr({ style: 'body', lines: 2, middle: true, h: 62 }),
        row(m.recost_0, m.recost_1, m.recost_2, m.recost_3),
      ),
    ),
);

/**
 * Four resource cells of 160 take 640 of the 694, which leaves 54 for three gaps, so GAP.near can
 * be 18 at most before the row is too wide. The row's 168 gives the 164 high cells 4 to spare.
 * EmperorResDistributionWnd uses the same cell in the same kind of row, so a new cell size has to
 * fit there too. The list below holds EmperorResRecordCell entries with four small amounts apiece
 * and gets the height that the row, the text line and the gaps leave.
 */
export const EmperorSubResPage = component(
  'w5xr8u',
  {
    resIcon1: EmperorResCell_2,
    resIcon2: EmperorResCell_2,
    resIcon3: EmperorResCell_2,
    resIcon4: EmperorResCell_2,
    desStr: text,
    recordBtn: ButtonSmall,
    lstRecord: list(EmperorResRecordCell),
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      row({ gap: GAP.near, justify: 'center', h: 168 }, m.resIcon1, m.resIcon2, m.resIcon3, m.resIcon4),
      besideText(m.desStr({ style: 'heading', grow: true }), m.recordBtn({ w: 300, h: 70, purpose: 'main' })),
      listPanel(m.lstRecord, { empty: '@52536' }),
    ),
);

// ---- decrees -----------------------------------------------------------------------------------------------------

export const EmperorSkillLineCell = component(
  'gt2sxv',
  {
    showProgressBar: pages('no', 'yes'),
    desStr: text,
    progressBar: CommGreenBar,
    skillCell: EmperorSkillIcon,
    skillDes: text,
    skillName: text,
  },
  (m) =>
    stack({ w: 640, h: 150 }, picture('CommonRes/row')(FILL), {
      ...row(
        { ...FILL, left: 16, right: 18, gap: 16 },
        m.skillCell({ untouchable: true }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.skillName({ style: 'heading', size: 24 }),
          m.skillDes({ style: 'small', lines: 2, middle: true, h: 56 }),
          row(
            { gap: GAP.tight, show: m.showProgressBar('yes') },
            m.desStr({ style: 'small', w: 130 }),
            m.progressBar({ grow: true, h: 28 }),
          ),
        ),
      ),
      closes: true,
    }),
);

/**
 * The head is 146 high and starts at the top of a 220 block; the name band starts at 220 - 4 - 70
 * = 146, so the two just meet. Below, loadBg_2 and loadBg_3 cover the 320 block without a seam:
 * 234 + 86. The column over them has 320 - 16 = 304, of which 100 + 82 + 72 = 254 is fixed,
 * leaving 50 for desStr_1 and three gaps. The funding bar needs baseGuoCe on 'funded', a page
 * apart from tabType, which goes with the tabs. desStr_2 lies under that column and has no page
 * that hides it.
 */
export const EmperorSubSkillPage = component(
  'pryj11',
  {
    tabType: pages('policies', 'orders'),
    baseGuoCe: pages('none', 'funded'),
    loadBg: loader,
    loadBg_2: loader,
    loadBg_3: loader,
    allotBtn: ButtonSmall,
    headCell: EmperorHeadCell,
    list: list(EmperorSkillLineCell),
    proclaimBtn: ButtonSmall,
    useBtn: ButtonBig,
    costCell: EmperorResSmall,
    progressBar: CommGreenBar,
    skillCell: EmperorSkillIcon,
    skillName: text,
    skillDes: text,
    progressBarDes: text,
    desStr_1: text,
    baseGuoCeGroup: group,
    desStr_0: text,
    playerName: text,
    gangName: text,
    allMoney: text,
    desStr_2: text,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      stack(
        { h: 220 },
        m.loadBg({ ...FILL, fill: 'cover' }),
        m.headCell({ left: 58, top: 0 }),
        band(
          { left: 14, w: 280, bottom: 4, h: 70 },
          row(
            { ...FILL, left: 10, right: 10, gap: 4, justify: 'center' },
            m.gangName({ style: 'light', w: 94, at: 'right' }),
            m.playerName({ style: 'light', lines: 2, middle: true, w: 160 }),
          ),
        ),
        m.allotBtn({ w: 200, right: 16, top: 20 }),
        band(
          { right: 16, w: 300, bottom: 20, h: 52 },
          m.allMoney({ style: 'number', at: 'center', ...FILL, left: 12, right: 12 }),
        ),
      ),
      stack(
        { h: 320 },
        m.loadBg_2({ left: 0, right: 0, top: 0, h: 234, fill: 'cover' }),
        m.loadBg_3({ left: 0, right: 0, bottom: 0, h: 86, fill: 'cover' }),
        m.desStr_2({ style: 'light', size: 26, at: 'center', lines: 2, middle: true, left: 40, right: 40 }),
        column(
          { ...FILL, left: 20, right: 20, top: 8, bottom: 8, gap: GAP.tight },
          m.desStr_1({ style: 'number', size: 28, at: 'center' }),
          row(
            { h: 100, gap: 16 },
            m.skillCell,
            column(
              { grow: true, gap: 2, justify: 'center' },
              m.skillName({ style: 'number', size: 26 }),
              m.skillDes({ style: 'light', lines: 2, middle: true, h: 56 }),
            ),
          ),
          m.baseGuoCeGroup(
            column(
              { h: 82, gap: 2, show: m.baseGuoCe('funded') },
              band(
                { h: 42 },
                row(
                  { ...FILL, left: 12, right: 12, gap: GAP.near },
                  m.desStr_0({ style: 'light', w: 130 }),
                  m.costCell,
                  m.progressBarDes({ style: 'light', at: 'right', grow: true }),
                ),
              ),
              m.progressBar({ h: 34 }),
            ),
          ),
          row(
            { gap: GAP.far, justify: 'center', h: 72 },
            m.proclaimBtn({ w: 220, h: 70, purpose: 'yes' }),
            m.useBtn({ w: 280, h: 70 }),
          ),
        ),
      ),
      tabs(m.tabType, m.tabBtn_0, m.tabBtn_1),
      listPanel(m.list),
    ),
);

/**
 * PageIndex drives both the tabs and the page below them, and the buttons are given in the order
 * of its pages: news, resources, decrees. The three pages fill one growing stack, so they lie in
 * the same place, and their show conditions keep two of them hidden. A new page needs a name in
 * PageIndex, a button at the same position in tabs, and a part in the stack with its own
 * condition; without that condition it would lie over the others. EmperorSubSkillPage has a second
 * set of tabs of its own, which PageIndex doesn't touch.
 */
export const EmperorMainWnd = component(
  'n2hzos',
  {
    PageIndex: pages('news', 'resources', 'decrees'),
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    comPanel: CommonFullScreenWnd,
    subInfoPage: EmperorSubInfoPage,
    subResPage: EmperorSubResPage,
    subSkillPage: EmperorSubSkillPage,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3),
      stack(
        { grow: true },
        m.subInfoPage({ ...FILL, show: m.PageIndex('news') }),
        m.subResPage({ ...FILL, show: m.PageIndex('resources') }),
        m.subSkillPage({ ...FILL, show: m.PageIndex('decrees') }),
      ),
    ),
);
