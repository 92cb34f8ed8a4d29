// WorldPlayerInfo and the parts that only it uses.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const WorldDefCount = component('kg8nyz', { DefCount: pages(6) });

export const WorldPlayerInfoCell = component('fndo9d', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  btnAct5: ButtonSmall,
  btnAct6: ButtonSmall,
  playerIcon: ComPlayerHeadIcon,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  defCount: WorldDefCount,
  txtUserName: text,
  txtPos: text,
  txtGuild: text,
  txtForce: text,
});

export const WorldPlayerInfo = component('pfjpwb', { bgMask: mask, comInfo: WorldPlayerInfoCell });
