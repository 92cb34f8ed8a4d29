// Shared icons: items, heroes, skills, troops, heads, badges.
import { button, component, group, list, loader, movie, pages, place, text } from '../form';
import { CommGreenBar } from './bars';
import { CloseButton } from './buttons';
import { BgItem, CMTitleLabel, ComCostIcon, ComRedDot, ComStarIcon } from './labels';

export const ComHeroIcon = button('9hksg', {
  HeroType: pages(4),
  ActType: pages(3),
  Quality: pages(7),
  IsSelected: pages(2),
  Statue: pages(3),
  RedHotState: pages(2),
  ShowRedDot: pages(2),
  ShowDelete: pages(2),
  ShowRecommend: pages(2),
  IsMask: pages(2),
  ArmyType: pages(3),
  bgBox: loader,
  imgLoader: loader,
  selectImg: loader,
  lstStar: list(ComStarIcon),
  barCount: CommGreenBar,
  btnGroup: group,
  desStr: text,
  txtCount: text,
  txtName: text,
  txtLevel: text,
  desStr_0: text,
  btnDelete: CloseButton,
  redDot: ComRedDot,
});

export const ComHeroIconSmall = button('ktjha8', {
  ShowName: pages(2),
  QualityType: pages(7),
  IsSelected: pages(2),
  HeroStar: pages(6),
  ShowLevel: pages(2),
  HeroType: pages(4),
  IsAddModel: pages(2),
  quailityImg: loader,
  imgLoader: loader,
  selectImg: loader,
  txtName: text,
  txtLevel: text,
  s5: loader,
  s4: loader,
  s3: loader,
  s1: loader,
  s2: loader,
});

export const ComItemIcon = button('p99p1n', {
  ShowName: pages(2),
  QualityType: pages(7),
  ShowNum: pages(2),
  IsSelected: pages(2),
  HiddenBg: pages(2),
  ShowExValue: pages(2),
  ShowSkillFlag: pages(2),
  ButtonType: pages(4),
  EquipUsed: pages(2),
  EquipLocked: pages(2),
  IsEquipSelected: pages(2),
  IsBind: pages(3),
  EquipHasSkill: pages(2),
  quailityImg: loader,
  iconImg: loader,
  selectImg: loader,
  numLabel: text,
  txtName: text,
  txtExValue: text,
  txtUsed: text,
});

export const ComPlayerHeadIcon = button('schi41', {
  IsAddModel: pages(2),
  ShowLevel: pages(2),
  hideVip: pages(2),
  ShowDefaultIcon: pages(2),
  VipPos: pages(2),
  HideBackground: pages(2),
  ShowRedDot: pages(2),
  ShowDes: pages(2),
  bg: loader,
  imgLoader: loader,
  comSpace: place,
  txtLevel: text,
  vipLv: text,
  str: text,
  redDot: ComRedDot,
});

export const ComArmyCollegeIcon = button('ykluv7', {
  IsWork: pages(2),
  ShowRedDot: pages(2),
  imgIcon: loader,
  txtLevel: text,
  txtName: text,
  txtTime: text,
});

export const ComArmyIcon = button('hjtbcm', {
  IsSelected: pages(2),
  QualityType: pages(7),
  ShowName: pages(2),
  ShowNum: pages(2),
  Statue: pages(3),
  iconImg: loader,
  numLabel: text,
  quailityImg: loader,
  txtDes: text,
  txtLevel: text,
  txtName: text,
});

export const ComPartIcon = button('bz5e3w', {
  ButtonType: pages(4),
  IsMerget: pages(2),
  IsSelected: pages(2),
  Quality: pages(7),
  ShowName: pages(2),
  ShowNum: pages(2),
  ShowRedDot: pages(2),
  bgQuality: BgItem,
  imgItem: loader,
  txtLevel: text,
  txtName: text,
  txtNum: text,
});

export const ComAwardIcon = component('njvuos', {
  AwardType: pages(5),
  ShowRedDot: pages(2),
  armyIcon: ComArmyIcon,
  effectLoader: loader,
  heroIcon: ComHeroIconSmall,
  itemIcon: ComItemIcon,
  partIcon: ComPartIcon,
});

export const ComBigHeroIcon = component('hjfqkk', {
  EditModel: pages(2),
  btnDel: CloseButton,
  desStr: text,
  heroIcon: ComHeroIconSmall,
});

export const ComGodBestIcon = button('k186m6', {
  IsSelected: pages(2),
  Model: pages(3),
  ShowDelete: pages(2),
  Type: pages(4),
  btnDelete: CloseButton,
  imgBg: loader,
  imgIcon: loader,
  imgLocked: loader,
  imgSelected: loader,
  imgType: loader,
  txtName: text,
});

export const ComHeroSkillIcon = button('rscf5n', {
  ActModel: pages(2),
  IsFragment: pages(2),
  LearnModel: pages(2),
  Quality: pages(7),
  SelectedModel: pages(2),
  ShowLevel: pages(2),
  ShowName: pages(2),
  SkillType: pages(2),
  imgLoader: loader,
  txtLevel: text,
  txtName: text,
  txtState: text,
});

export const ComPlayerTalentIcon = button('n990qo', {
  ShowRedDot: pages(2),
  ShowRefreshFlag: pages(2),
  Type: pages(4),
  desStr_0: text,
  iconCost: ComCostIcon,
  txtCost: text,
  txtName: text,
});

export const ComSkillIcon = button('l7iaon', {
  IsSelected: pages(2),
  QualityType: pages(7),
  ShowName: pages(2),
  ShowNum: pages(2),
  SkillType: pages(2),
  imgLoader: loader,
  txtName: text,
  txtNum: text,
});

export const ComUnionIcon = component('k9vo4x', { unionIconBg: loader, unionIconTop: loader });

export const ComAnimotionAndImgCell = component('yqlcjp', {
  animationState: pages(2),
  comSpace: place,
  loadIcon: loader,
});

export const ComTweenAwardIcon = component('kqeq85', { awardIcon: ComAwardIcon, autoRun: movie });

export const EmperorPlayerIcon = component('u7es8c', {
  IsSelected: pages(2),
  ShowCount: pages(2),
  ShowOffice: pages(2),
  headIR: ComPlayerHeadIcon,
  jobIR: CMTitleLabel,
  playerName: text,
  powerDes: text,
  powerValue: text,
  txtCount: text,
});

export const ComHeroBFIcon = component('zax3l1');

export const ComArmyIconSmall = button('tut71h', {
  ShowNum: pages(2),
  ShowName: pages(2),
  QualityType: pages(7),
  IsSelected: pages(2),
  Statue: pages(3),
  quailityImg: loader,
  iconImg: loader,
  numLabel: text,
  txtName: text,
  txtLevel: text,
  txtDes: text,
});

export const ComHuiZhangIcon = component('xy5o3l', { unionIconBg: loader, unionIconTop: loader });
