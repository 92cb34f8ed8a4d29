// A contest between alliances: goals, and which alliance is first.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { contest } from './contest';
import { ZQJZAwardCell } from './shared';

/**
 * Hands its members to the shared contest layout by role and places nothing itself. The tabs are
 * listed in the same order as the pages of tabType, tabBtn_0 for goals and tabBtn_1 for alliances,
 * so the two orders have to change together.
 */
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
    contest({
      picture: m.loadBg,
      sign: m.loadIcon,
      rules: m.ruleBtn,
      about: m.desStr,
      left: m.overTimeDes,
      page: m.tabType,
      tabs: [m.tabBtn_0, m.tabBtn_1],
      goals: m.awardList,
      ranks: { list: m.allRankList, own: m.myRankCell, prizes: m.checkAwardBtn },
    }),
);
