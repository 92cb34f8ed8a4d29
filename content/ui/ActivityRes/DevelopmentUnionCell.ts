// A contest between alliances: goals, and which alliance is first.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  sheetPage,
  stack,
  tabs,
  text,
} from '../form';
import { poster } from './poster';
import { ZQJZAwardCell } from './shared';

export const DevelopmentUnionCell = component(
  'v0hw6x',
  {
    tabType: pages('goals', 'alliances'),
    loadBg: loader,
    loadIcon: loader,
    ruleBtn: RuleButton,
    overTimeDes: text,
    tabBtn_0: TabButton,
    tabBtn_1: TabButton,
    awardList: list(ZQJZAwardCell),
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
    checkAwardBtn: ButtonSmall,
    desStr: text,
  },
  (m) =>
    sheetPage(
      poster(
        { h: 250, picture: m.loadBg, sign: m.loadIcon, rules: m.ruleBtn },
        m.desStr({ style: 'light', lines: 2, middle: true }),
        m.overTimeDes({ style: 'number' }),
      ),
      tabs(m.tabType, m.tabBtn_0, m.tabBtn_1),
      stack(
        { grow: true },
        column({ ...FILL, show: m.tabType('goals') }, listPanel(m.awardList)),
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('alliances') },
          listPanel(m.allRankList),
          stack({ h: 118 }, m.myRankCell()),
          stack({ h: 68 }, m.checkAwardBtn({ w: 240 })),
        ),
      ),
    ),
);
