// HeroSkillLeanPanel and the parts that only it uses.
import { ButtonSmall, ComHeroSkillIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, group, list, pages, text } from '../form';
import { HeroSkillListCell } from './shared';

export const HeroSkillListLine = component('i1u12k', {
  skillIcon1: HeroSkillListCell,
  skillIcon2: HeroSkillListCell,
  skillIcon3: HeroSkillListCell,
  skillIcon4: HeroSkillListCell,
  skillIcon5: HeroSkillListCell,
});

export const HeroSkillList = component('i1u12j', {
  txtTitle1: text,
  txtTitle2: text,
  lstHeroHave: list(HeroSkillListLine),
  lstHerosNo: list(HeroSkillListLine),
  desStr_0: text,
});

export const HeroSkillLeanPanel = component('i1u12i', {
  PageIndex: pages(4),
  OpenType: pages(3),
  comPanel: CommonFullScreenWnd,
  lstSkills: HeroSkillList,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  groupTab: group,
  btnLearn: ButtonSmall,
  btnSkillPub: ButtonSmall,
  skillIcon: ComHeroSkillIcon,
  btnSplite: ButtonSmall,
  btnSplitOneKey: ButtonSmall,
  txtName: text,
  txtDesc: text,
});
