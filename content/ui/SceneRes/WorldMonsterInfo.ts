// WorldMonsterInfo and the parts that only it uses.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, place, text } from '../form';
import { BtnStrengthBattle } from './shared';

export const WorldMonsterInfoCell = component('iv4m9r', {
  DisplayArrow: pages(2),
  ActType: pages(3),
  bgImage: loader,
  btnBattle: BtnStrengthBattle,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  btnGroupBattle: BtnStrengthBattle,
  btnCSBattle: ButtonSmall,
  btnCSGo: ButtonSmall,
  comSpace: place,
  lstAwards: list(ComAwardIcon),
  txtInfo_1: text,
  txtUserName: text,
  txtUserLevel: text,
  txtArmCount: text,
  txtRefreshTime: text,
  txtPos: text,
  txtTimeTitle: text,
  txtForce: text,
  txtPosTitle: text,
  txtCSPos: text,
});

export const WorldMonsterInfo = component('e81hub', { bgMask: mask, comInfo: WorldMonsterInfoCell });
