// PlayerSkillPanel and the parts that only it uses.
import {
  BtnTalentActive,
  ButtonBig,
  ButtonSmall,
  ComHeroSkillIcon,
  CommonWindow,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import { button, component, group, list, loader, mask, pages, text } from '../form';

export const PlayerCollegeSkillIcon = button('g1de2l', {
  Model: pages(3),
  Statue: pages(3),
  IsSelected: pages(2),
  bgLoader: loader,
  iconLoader: loader,
  txtName: text,
  txtTime: text,
  txtStatue: text,
});

export const PlayerSkillPanel = component('xqw1et', {
  PageIndex: pages(2),
  UseModel: pages(2),
  ViewType: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  btnPage1: TabButton,
  btnPage2: TabButton,
  groupTab: group,
  btnModel_1: ComPlayerTalentIcon,
  btnModel_2: ComPlayerTalentIcon,
  btnModel_3: ComPlayerTalentIcon,
  btnModel_4: ComPlayerTalentIcon,
  btnModel_5: ComPlayerTalentIcon,
  btnModel_6: ComPlayerTalentIcon,
  btnModel_7: ComPlayerTalentIcon,
  pageGroup: group,
  btnActive: BtnTalentActive,
  btnConfig: ButtonSmall,
  txtTitle_1: text,
  lstPlayerSkills: list(PlayerCollegeSkillIcon),
  txtTitle_2: text,
  groupPlayer: group,
  lstGodBeastSkills: list(ComHeroSkillIcon),
  txtTitle_3: text,
  groupGodBeast: group,
  txtDesc: text,
  btnUse: ButtonBig,
});
