// HeroSkillUpgradePanel.
import { ButtonSmall, CMTitleLabel, ComHeroSkillIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, place, text } from '../form';
import { HeroExpItem } from './shared';

export const HeroSkillUpgradePanel = component('ru6p2q', {
  IsMaxLevel: pages(2),
  bgMask: mask,
  commonPanel: CommonWindow,
  comSpace: place,
  btnForget: ButtonSmall,
  btnOneKey: ButtonSmall,
  skillIcon: ComHeroSkillIcon,
  lstItems: list(HeroExpItem),
  titleCell: CMTitleLabel,
  barExp: CommGreenBar,
  txtName: text,
  txtDesc: text,
  txtDescNext: text,
  desStr: text,
  txtExp: text,
  txtLevel: text,
  txtExDesc: text,
});
