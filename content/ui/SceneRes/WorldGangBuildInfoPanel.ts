// WorldGangBuildInfoPanel and the parts that only it uses.
import { ButtonSmall, CommGreenBar } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldGangBuildInfoCell = component('grw8gf', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  UnitStatue: pages(2),
  bgImage: loader,
  imgLoader: loader,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  txtName: text,
  txtPos: text,
  txtGangName: text,
  txtTitle: text,
  txtDesc: text,
  txtSpeed: text,
  txtDeleteTime: text,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  hpBar: CommGreenBar,
});

export const WorldGangBuildInfoPanel = component('r67jj4', { bgMask: mask, comInfo: WorldGangBuildInfoCell });
