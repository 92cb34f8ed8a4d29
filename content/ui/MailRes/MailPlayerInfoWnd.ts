// MailPlayerInfoWnd and the parts that only it uses.
import { ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { HeroSkillInfo } from './shared';

export const MailPlayerAttribLine = component('qfkwxi', {
  IsDoubleLine: pages(2),
  txtLeftName: text,
  txtLeftValue: text,
  txtRightName: text,
  txtRightValue: text,
});

export const MailPlayerInfoAttrib = component('jaeh2v', {
  heroLeft: ComHeroIcon,
  heroRight: ComHeroIcon,
  leftSkill1: HeroSkillInfo,
  leftSkill2: HeroSkillInfo,
  leftSkill3: HeroSkillInfo,
  leftSkill4: HeroSkillInfo,
  rightSkill1: HeroSkillInfo,
  rightSkill2: HeroSkillInfo,
  rightSkill3: HeroSkillInfo,
  rightSkill4: HeroSkillInfo,
  lstAttrib: list(MailPlayerAttribLine),
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
});

export const MailPlayerInfoWnd = component('kr37me', {
  comPanel: CommonWindow,
  comPlayerInfo: MailPlayerInfoAttrib,
  txtUserName: text,
});
