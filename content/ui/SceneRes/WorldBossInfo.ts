// WorldBossInfo and the parts that only it uses.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, place, text } from '../form';

export const WorldBossInfoCell = component('gs1uek', {
  DisplayArrow: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  comSpace: place,
  imgLoader: loader,
  lstAwards: list(ComAwardIcon),
  txtInfo_1: text,
  txtUserName: text,
  txtUserLevel: text,
  txtArmCount: text,
  txtRefreshTime: text,
  txtPos: text,
  txtTimeTitle: text,
});

export const WorldBossInfo = component('y6jvse', { bgMask: mask, comInfo: WorldBossInfoCell });
