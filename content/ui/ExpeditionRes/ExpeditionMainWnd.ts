// ExpeditionMainWnd and the parts that only it uses.
import {
  ButtonSmall,
  CloseButton,
  ComAnimotionAndImgCell,
  ComHeroIcon,
  ComRedDot,
  RuleButton,
} from '../CommonRes';
import { button, component, group, loader, mask, pages, place, text } from '../form';
import { CheckPointCell } from './shared';

export const ExpeditionBattleCell = component('k0c434', {
  loadBg_0: loader,
  loadBg_1: loader,
  loadBg_2: loader,
  leftAnimotion_0: ComAnimotionAndImgCell,
  leftAnimotion_1: ComAnimotionAndImgCell,
  leftAnimotion_2: ComAnimotionAndImgCell,
  rightAnimotion_0: ComAnimotionAndImgCell,
  rightAnimotion_1: ComAnimotionAndImgCell,
  rightAnimotion_2: ComAnimotionAndImgCell,
  rightHitAnimotion_0: ComAnimotionAndImgCell,
  rightHitAnimotion_1: ComAnimotionAndImgCell,
  rightHitAnimotion_2: ComAnimotionAndImgCell,
});

export const ExpeditionMainBtn = button('8nan28', {
  btnType: pages(4),
  ShowRedDot: pages(2),
  redDot: ComRedDot,
});

export const ExpeditionMainGetBtn = button('h0lj2l', { ShowRedDot: pages(2), redDot: ComRedDot });

export const ExpeditionMainWnd = component('8nan20', {
  ShowSubMenu: pages(2),
  sprMask: mask,
  checkPointCell: CheckPointCell,
  loadBg: loader,
  movBattle: ExpeditionBattleCell,
  needLoadHeight: place,
  saoDangBtn: ExpeditionMainBtn,
  fightBtn: ExpeditionMainBtn,
  forcesBtn: ExpeditionMainBtn,
  shopBtn: ExpeditionMainBtn,
  getAwardBtn: ExpeditionMainGetBtn,
  barracksBtn: ExpeditionMainBtn,
  heroIcon_0: ComHeroIcon,
  heroIcon_1: ComHeroIcon,
  heroIcon_2: ComHeroIcon,
  closeBtn: CloseButton,
  ruleBtn: RuleButton,
  boxBtn: ExpeditionMainBtn,
  chapterBtn: ExpeditionMainBtn,
  rankBtn: ExpeditionMainBtn,
  loadIcon: loader,
  title: text,
  minuteValue: text,
  chapterNameStr: text,
  bgMenuMask: mask,
  btnArmyPart: ButtonSmall,
  btnHero: ButtonSmall,
  menuGroup: group,
});
