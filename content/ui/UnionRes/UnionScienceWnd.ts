// UnionScienceWnd and the parts that only it uses.
import { ComHeroSkillIcon, CommonFullScreenWnd, ComRedDot, TabButton } from '../CommonRes';
import { component, group, list, pages, text } from '../form';

export const UnionScienceSkillCell = component('sqezkc', {
  upType: pages(2),
  isUp: pages(2),
  isTop: pages(2),
  lockType: pages(2),
  ShowRedHot: pages(2),
  skillIcon: ComHeroSkillIcon,
  levelLabel: text,
  skillNameLabel: text,
  redDot: ComRedDot,
});

export const UnionScienceCell = component('sqezk9', {
  leftUp: pages(2),
  rightUp: pages(2),
  isTop: pages(2),
  uPGroupLeft: group,
  uPGroupRight: group,
  skill1: UnionScienceSkillCell,
  skill2: UnionScienceSkillCell,
  skill3: UnionScienceSkillCell,
});

export const UnionScienceWnd = component('sqezkp', {
  scienceType: pages(2),
  titleBg: CommonFullScreenWnd,
  scienceList: list(UnionScienceCell),
  scienceType1: TabButton,
  scienceType2: TabButton,
});
