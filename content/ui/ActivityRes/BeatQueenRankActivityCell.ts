// A contest with the queen: rewards for points, and who is first among players and alliances.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  group,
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

export const BeatQueenRankActivityCell = component(
  'wdbktm',
  {
    tabType: pages('goals', 'players', 'alliances'),
    loadBg: loader,
    loadIcon: loader,
    btnBg: loader,
    ruleBtn: RuleButton,
    tabBtn_2: TabButton,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
    tabGroup: group,
    awardList: list(ZQJZAwardCell),
    checkAwardBtn: ButtonSmall,
    myPower: text,
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
    desStr: text,
    overTimeDes: text,
  },
  (m) =>
    sheetPage(
      poster(
        { h: 250, picture: m.loadBg, sign: m.loadIcon, rules: m.ruleBtn },
        m.desStr({ style: 'light', lines: 2, middle: true }),
        m.overTimeDes({ style: 'number' }),
      ),
      m.tabGroup(tabs(m.tabType, m.tabBtn_0, m.tabBtn_1, m.tabBtn_2)),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('goals') },
          stack({ h: 44 }, m.btnBg(FILL), m.myPower({ style: 'heading', size: 26, at: 'center', ...FILL })),
          listPanel(m.awardList),
        ),
        column(
          { ...FILL, gap: GAP.near, show: m.tabType('players', 'alliances') },
          listPanel(m.allRankList),
          stack({ h: 118 }, m.myRankCell()),
          stack({ h: 68 }, m.checkAwardBtn({ w: 240 })),
        ),
      ),
    ),
);
