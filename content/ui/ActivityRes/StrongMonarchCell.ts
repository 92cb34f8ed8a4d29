// The best ruler: each day asks for something else; rewards for points, and who is first on a day and in all.
import { ButtonSmall, CMTitleLabel, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import {
  besideText,
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  stack,
  tabs,
  text,
} from '../form';
import { poster } from './poster';
import { JieDuanBtn, ZQJZAwardCell } from './shared';

/** The ranking of a day. */
export const JieDuanListCell = component(
  'nr3xhx',
  { list: list(ComRankCell_2), titleCell: CMTitleLabel },
  (m) =>
    column(
      { w: 666, gap: GAP.near },
      m.titleCell({ w: 520, align: 'center' }),
      m.list({ h: 370, selection: 'none' }),
    ),
  { followHeight: 'list' },
);

export const JieDuanOneRankCell = component(
  'nr3xi4',
  { hideBg: pages(2), colorType: pages(2), desStr_0: text, desStr_1: text },
  (m) =>
    column(
      { w: 108, gap: 2 },
      m.desStr_0({ style: 'small', at: 'center' }),
      m.desStr_1({ style: 'heading', size: 24, at: 'center' }),
    ),
);

export const JieDuanRankCell = component(
  'nr3xhz',
  {
    rankCell_5: JieDuanOneRankCell,
    rankCell_4: JieDuanOneRankCell,
    rankCell_3: JieDuanOneRankCell,
    rankCell_2: JieDuanOneRankCell,
    rankCell_1: JieDuanOneRankCell,
    rankCell_0: JieDuanOneRankCell,
  },
  (m) =>
    stack(
      { w: 666, h: 78 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 6, right: 6, top: 6 },
        m.rankCell_0,
        m.rankCell_1,
        m.rankCell_2,
        m.rankCell_3,
        m.rankCell_4,
        m.rankCell_5,
      ),
    ),
);

export const StrongMonarchCell = component(
  'lrkyhj',
  {
    tabType: pages('goals', 'days', 'all'),
    loadBg: loader,
    btnBg: loader,
    timeStr: text,
    overTimeDes: text,
    tabBtn_2: TabButton,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
    tabGroup: group,
    jieDuanBtn_0: JieDuanBtn,
    jieDuanBtn_1: JieDuanBtn,
    jieDuanBtn_2: JieDuanBtn,
    jieDuanBtn_3: JieDuanBtn,
    jieDuanBtn_4: JieDuanBtn,
    awardList: list(ZQJZAwardCell),
    scoreBtn: ButtonSmall,
    myJiFeng: text,
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
    jieDuanList: list(JieDuanListCell),
    jieDuanRankCell: JieDuanRankCell,
    checkAwardBtn: ButtonSmall,
    desStr: text,
    ruleBtn: RuleButton,
    desBg: loader,
    curOverTimeDes: text,
  },
  (m) => {
    const days = [m.jieDuanBtn_0, m.jieDuanBtn_1, m.jieDuanBtn_2, m.jieDuanBtn_3, m.jieDuanBtn_4];
    return sheetPage(
      poster(
        { h: 200, picture: m.loadBg, rules: m.ruleBtn },
        m.timeStr({ style: 'light' }),
        m.overTimeDes({ style: 'number' }),
        stack({ h: 30 }, m.desBg(FILL), m.curOverTimeDes({ style: 'light', ...FILL })),
      ),
      row({ h: 92, gap: GAP.tight }, ...days.map((day) => day({ grow: true, w: 100 }))),
      stack(
        { h: 66 },
        m.btnBg(FILL),
        column(FILL, m.tabGroup(tabs(m.tabType, m.tabBtn_0, m.tabBtn_1, m.tabBtn_2))),
      ),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('goals') },
          besideText(m.myJiFeng({ style: 'heading', size: 26, grow: true }), m.scoreBtn({ w: 290 })),
          listPanel(m.awardList, { selection: 'none' }),
        ),
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('days') },
          listPanel(m.jieDuanList, { selection: 'none', gap: GAP.far }),
          stack({ h: 78 }, m.jieDuanRankCell()),
        ),
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('all') },
          listPanel(m.allRankList, { empty: '@21757', selection: 'none' }),
          stack({ h: 118 }, m.myRankCell()),
        ),
      ),
      besideText(
        m.desStr({ style: 'small', lines: 2, middle: true, grow: true }),
        m.checkAwardBtn({ w: 270 }),
      ),
    );
  },
);
