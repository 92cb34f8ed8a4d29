// SceneWorldMarchMenu and the parts that only it uses.
import { ButtonBig, ButtonSmall } from '../CommonRes';
import { component, movie, pages, text } from '../form';

export const WorldMarchMenuObj = component('sylcqi', {
  MarchType: pages(4),
  btnArmy: ButtonSmall,
  btnArmyInfo: ButtonSmall,
  btnStart: ButtonBig,
  btnEnd: ButtonSmall,
  btnSpeed: ButtonSmall,
  btnReturn: ButtonSmall,
});

export const SceneWorldMarchMenu = component('manq1z', {
  MenuVisible: pages(2),
  comMenu: WorldMarchMenuObj,
  txtUserName: text,
  txtPos: text,
  btnPos: ButtonSmall,
  showMenu: movie,
  hideMenu: movie,
});
