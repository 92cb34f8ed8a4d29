// FightPVEWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, ComHeroIcon, ComHeroSkillIcon, ComPlayerHeadIcon } from '../CommonRes';
import { component, group, input, loader, mask, movie, pages, picture, same, text } from '../form';

export const SubtileCmp = component('az0o61', {
  ShowPrompt: pages(2),
  desStr: text,
  txtInput: input,
  sendBtn: ButtonBig,
});

export const BarComLeft = component('kg5z4k', { bar: picture('CommonRes/barGreen') });

export const BarComRight = component('kg5z4n', { bar: picture('CommonRes/barRed') });

export const SkillCmp = component('w99c53', {
  status: pages(2),
  quality: pages(2),
  skillBg: loader,
  skillIcon: ComHeroSkillIcon,
  skillSelect: loader,
  skillMask: mask,
});

export const FightPVEWnd = component('kg5z49', {
  ShowSkill: pages(2),
  Speed: pages(2),
  Subtile: pages(2),
  ShowJump: pages(2),
  barLeftHP: BarComLeft,
  barRightHP: BarComRight,
  leftHero1: ComHeroIcon,
  leftHero2: ComHeroIcon,
  rightHero1: ComHeroIcon,
  rightHero2: ComHeroIcon,
  leftPlayerIcon: ComPlayerHeadIcon,
  rightPlayerIcon: ComPlayerHeadIcon,
  txtSelfName: text,
  txtEnemyName: text,
  txtSelfForce: text,
  txtEnemyForce: text,
  txtCD: text,
  txtEnemyLv: text,
  txtSelfLv: text,
  BtnSpeed: ButtonSmall,
  BtnSpeedTwo: ButtonSmall,
  BtnJump: ButtonSmall,
  skillCmp1: SkillCmp,
  skillCmp2: SkillCmp,
  bgSkillMask: mask,
  subtitleOpenBtn: ButtonSmall,
  subtitleCloseBtn: ButtonSmall,
  chatBtn: ButtonSmall,
  subtitleGroup: group,
  subtitleCmp: SubtileCmp,
  skillBgLoader: loader,
  heroLoader: loader,
  iconSkill: ComHeroSkillIcon,
  skillNameLoader: loader,
  groupSkillSelf: group,
  skillBgLoaderEnemy: loader,
  heroLoaderEnemy: loader,
  iconSkillEnemy: ComHeroSkillIcon,
  skillNameLoaderEnemy: loader,
  groupSkillEnemy: group,
  skillBgLoaderQTE: loader,
  heroLoaderQTE: loader,
  iconSkillQTE: ComHeroSkillIcon,
  skillNameQTE1: loader,
  skillNameQTE2: loader,
  skillNameLoader_2: same('skillNameLoader'),
  groupSkillSelfQTE: group,
  showSkill: movie,
  skillLight: movie,
  showEnemySkill: movie,
  showSkillQTE: movie,
});
