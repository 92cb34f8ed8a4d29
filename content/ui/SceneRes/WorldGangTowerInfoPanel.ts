// WorldGangTowerInfoPanel and the parts that only it uses.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldGangTowerInfoCell = component('vasjbx', {
  ActModel: pages(4),
  DisplayArrow: pages(4),
  bgImage: loader,
  imgLoader: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  gangNameStr: text,
  txtPos: text,
  txtUserName: text,
});

export const WorldGangTowerInfoPanel = component('guzzhe', { bgMask: mask, comInfo: WorldGangTowerInfoCell });
