// MailHeroInfoWnd.
import { ComHeroIcon, ComHeroSkillIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, group, loader, mask, text } from '../form';

export const MailHeroInfoWnd = component('jaeh2q', {
  bgMask: mask,
  comPanel: CommonWindow,
  adLoader: loader,
  heroIcon: ComHeroIcon,
  skillIcon1: ComHeroSkillIcon,
  skillIcon2: ComHeroSkillIcon,
  skillIcon3: ComHeroSkillIcon,
  skillIcon4: ComHeroSkillIcon,
  groupSkill: group,
  barWar: CommGreenBar,
  barGrow: CommGreenBar,
  barAux: CommGreenBar,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  txtInfo_5: text,
  txtWar: text,
  txtGrow: text,
  txtAux: text,
});
