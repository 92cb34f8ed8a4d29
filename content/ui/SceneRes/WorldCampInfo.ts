// WorldCampInfo and the parts that only it uses.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldCampInfoCell = component('lmfr7v', {
  ActModel: pages(4),
  DisplayArrow: pages(4),
  bgImage: loader,
  playerIcon: ComPlayerHeadIcon,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnCollection: ButtonSmall,
  btnShare: ButtonSmall,
  txtForce: text,
  txtGuild: text,
  txtPos: text,
  txtUserName: text,
});

export const WorldCampInfo = component('tgky4r', { bgMask: mask, comInfo: WorldCampInfoCell });
