// The strongest of the week: rewards for power, and who has most.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { contest } from './contest';
import { ZQJZAwardCell } from './shared';

/**
 * Hands its members to the shared contest layout and places nothing itself. The names on the left
 * of the object are the roles that the layout knows, so a member given to the wrong role would
 * turn up in another's place. The tabs go in as 0, 1 to match the pages 'goals' and 'ranks'.
 */
export const PowerRankActivityCell = component(
  'frhwna',
  {
    tabType: pages('goals', 'ranks'),
    loadBg: loader,
    loadIcon: loader,
    btnBg: loader,
    ruleBtn: RuleButton,
    overTimeDes: text,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
    tabGroup: group,
    awardList: list(ZQJZAwardCell),
    checkAwardBtn: ButtonSmall,
    myPower: text,
    allRankList: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
  },
  (m) =>
    contest({
      picture: m.loadBg,
      sign: m.loadIcon,
      rules: m.ruleBtn,
      left: m.overTimeDes,
      page: m.tabType,
      tabs: [m.tabBtn_0, m.tabBtn_1],
      tabGround: m.btnBg,
      tabGroup: m.tabGroup,
      score: m.myPower,
      goals: m.awardList,
      ranks: { list: m.allRankList, own: m.myRankCell, prizes: m.checkAwardBtn },
    }),
);
