// A contest with the queen: rewards for points, and who is first among players and alliances.
import { ButtonSmall, ComRankCell_2, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { contest } from './contest';
import { ZQJZAwardCell } from './shared';

/**
 * Declares the parts of a contest page and hands them to the shared contest layout, which places
 * them; nothing is positioned here. The tab buttons are declared from 2 down to 0 but passed from
 * 0 up, beside the pages goals, players and alliances. The player's own rank uses the same cell
 * type as the rows of the rank list.
 */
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
    contest({
      picture: m.loadBg,
      sign: m.loadIcon,
      rules: m.ruleBtn,
      about: m.desStr,
      left: m.overTimeDes,
      page: m.tabType,
      tabs: [m.tabBtn_0, m.tabBtn_1, m.tabBtn_2],
      goals: m.awardList,
      tabGround: m.btnBg,
      tabGroup: m.tabGroup,
      score: m.myPower,
      ranks: { list: m.allRankList, own: m.myRankCell, prizes: m.checkAwardBtn },
    }),
);
