// The war for fortresses: rewards for taking them, and for holding them.
import { RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { contest } from './contest';
import { ZQJZAwardCell } from './shared';

export const RobDarkFortressCell = component(
  'mw7tpx',
  {
    tabType: pages('taken', 'held'),
    loadBg: loader,
    loadIcon: loader,
    ruleBtn: RuleButton,
    overTimeDes: text,
    tabBtn_1: TabButton,
    tabBtn_0: TabButton,
    tabGroup: group,
    awardList: list(ZQJZAwardCell),
    myPower: text,
  },
  (m) =>
    contest({
      picture: m.loadBg,
      sign: m.loadIcon,
      rules: m.ruleBtn,
      left: m.overTimeDes,
      page: m.tabType,
      tabs: [m.tabBtn_0, m.tabBtn_1],
      tabGroup: m.tabGroup,
      score: m.myPower,
      goals: m.awardList,
    }),
);
