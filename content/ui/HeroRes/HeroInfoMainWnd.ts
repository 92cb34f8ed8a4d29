// HeroInfoMainWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComHeroSkillIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import { button, component, group, list, loader, pages, place, text } from '../form';
import { HeroExpItem, HeroStarBar, HeroStarCom } from './shared';

export const HeroInfoAttribCom = component('ho4a1x', {
  btnMoreAttrib: ButtonSmall,
  btnAttribInfo: ButtonSmall,
  skillIcon_1: ComHeroSkillIcon,
  skillIcon_2: ComHeroSkillIcon,
  skillIcon_3: ComHeroSkillIcon,
  skillIcon_4: ComHeroSkillIcon,
  barExp: CommGreenBar,
  comStar: HeroStarCom,
  desStr_0: text,
  desStr_1: text,
  txtLevel: text,
  txtExp: text,
  txtAttrib_1: text,
  txtAttrib_2: text,
  txtAttrib_3: text,
  txtAttrib_4: text,
  txtAttribAdd: text,
});

export const HeroInfoLevelCom = component('mmc32n', {
  lstItems: list(HeroExpItem),
  btnOneKey: ButtonSmall,
  barExp: CommGreenBar,
  comSpace: place,
  desStr: text,
  txtLevel: text,
  txtMaxLevel: text,
  txtExp: text,
});

export const HeroSkillUpgradeIcon = component('ho4a21', {
  ActType: pages(3),
  btnUpgrade: ButtonBig,
  btnLearn: ButtonSmall,
  skillIcon: ComHeroSkillIcon,
  txtDesc: text,
  txtMaxLev: text,
});

export const HeroInfoSkillCom = component('e429pt', {
  Skill1: HeroSkillUpgradeIcon,
  Skill2: HeroSkillUpgradeIcon,
  Skill3: HeroSkillUpgradeIcon,
  Skill4: HeroSkillUpgradeIcon,
  btnLiboary: ButtonSmall,
  desStr: text,
});

export const HeroInfoStarCom = component('kfie3y', {
  IsMaxStar: pages(2),
  ShowExchange: pages(2),
  btnGetFragment: ButtonBig,
  btnExchange: ButtonSmall,
  btnUpgrade: ButtonBig,
  imgFragment: loader,
  imgLoader: loader,
  comStar: HeroStarCom,
  starBar: HeroStarBar,
  txtMaxStar: text,
  txtFragment: text,
  txtCommFragment: text,
});

export const HeroInfoLockedCom = component('ho4a23', {
  IsCanJoin: pages(2),
  barFragment: CommGreenBar,
  btnAttribInfo: ButtonSmall,
  skillIcon_1: ComHeroSkillIcon,
  skillIcon_2: ComHeroSkillIcon,
  skillIcon_3: ComHeroSkillIcon,
  skillIcon_4: ComHeroSkillIcon,
  itemFragment: ComItemIcon,
  btnJoin: ButtonSmall,
  btnGo: ButtonBig,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  txtDesc: text,
  txtAttrib_1: text,
  txtAttrib_2: text,
  txtAttrib_3: text,
  txtAttrib_4: text,
});

export const BtnArmType = button('mtldfx', { armType: pages(3) });

export const HeroInfoMainWnd = component('ho4a1c', {
  HeroType: pages(4),
  PageIndex: pages(4),
  ShowChangeButton: pages(2),
  Quality: pages(7),
  comPanel: CommonFullScreenWnd,
  imgShandow: loader,
  comEffBottom: place,
  imgHero: loader,
  comEffTop: place,
  comArrib: HeroInfoAttribCom,
  comLevel: HeroInfoLevelCom,
  comSkill: HeroInfoSkillCom,
  comStar: HeroInfoStarCom,
  comLocked: HeroInfoLockedCom,
  btnNameInfo: ButtonSmall,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  groupTab: group,
  btnArmType: BtnArmType,
  btnHeroJB: ButtonSmall,
  btnShare: ButtonSmall,
  btnStrategy: ButtonSmall,
  btnNextPage: BtnNext_2,
  btnPrevPage: BtnNext_2,
  txtHeroName: text,
  txtFight: text,
});
