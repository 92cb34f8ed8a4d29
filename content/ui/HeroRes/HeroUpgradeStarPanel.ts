// HeroUpgradeStarPanel and the parts that only it uses.
import { ButtonBig, ButtonSmall } from '../CommonRes';
import { component, loader, mask, movie, pages, place, text } from '../form';
import { HeroStarBar } from './shared';

export const HeroUpgradeAttribLine = component('b38e2w', {
  IsFight: pages(2),
  txtAttrib: text,
  txtPrev: text,
  txtCur: text,
});

export const HeroUpgradeStarPanel = component('b38e2v', {
  bgMask: mask,
  comPrevRank: HeroStarBar,
  comCurRank: HeroStarBar,
  attFight: HeroUpgradeAttribLine,
  attInfo1: HeroUpgradeAttribLine,
  attInfo2: HeroUpgradeAttribLine,
  attInfo3: HeroUpgradeAttribLine,
  attHeroLevel: HeroUpgradeAttribLine,
  attSkillLevel: HeroUpgradeAttribLine,
  iconCur: loader,
  iconPrev: loader,
  btnShare: ButtonSmall,
  btnOK: ButtonBig,
  txtTitle: text,
  txtPrevStar: text,
  txtCurStar: text,
  loadArmature: place,
  movAutoRun: movie,
});
