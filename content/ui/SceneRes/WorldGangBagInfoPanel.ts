// WorldGangBagInfoPanel and the parts that only it uses.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldGangBagInfoCell = component('egejan', {
  ActModel: pages(4),
  DisplayArrow: pages(4),
  bgImage: loader,
  imgLoader: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnCollection: ButtonSmall,
  btnShare: ButtonSmall,
  gangNameStr: text,
  txtPos: text,
  txtUserName: text,
});

export const WorldGangBagInfoPanel = component('kaf7sm', { bgMask: mask, comInfo: WorldGangBagInfoCell });
