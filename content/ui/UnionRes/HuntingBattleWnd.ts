// HuntingBattleWnd and the parts that only it uses.
import { ComHeroIcon, GameTimeStep } from '../CommonRes';
import { component, loader, mask, movie, pages, place, text } from '../form';

export const HuntingArrowCom = component('infkiw', {
  BattleModel: pages(2),
  imgBg: loader,
  imgNormal: loader,
  imgBattle: loader,
});

export const HuntingArrowTarget = component('pnykj4', { t0: movie });

export const HuntingStateInfo = component('pnykj9', {
  ShowState: pages(2),
  FlagType: pages(2),
  txtInfoA: text,
  txtInfoB: text,
});

export const HuntingBattleWnd = component('infkir', {
  ShowHero: pages(2),
  IsShowGame: pages(2),
  ShowTarget: pages(2),
  ShowArrowObject: pages(2),
  ShowInfo: pages(3),
  sprMask: mask,
  imgBg: loader,
  comSpace: place,
  comArrow: HuntingArrowCom,
  comTarget: HuntingArrowTarget,
  txtArrow: text,
  txtBaseScore: text,
  txtHeroScore: text,
  txtRate: text,
  txtTime: text,
  iconHero: ComHeroIcon,
  arrowObject: place,
  damageInfo: HuntingStateInfo,
  mcTime: GameTimeStep,
});
