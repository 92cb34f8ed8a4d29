// WorldRuinsPanel and the parts that only it uses.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const WorldRuinsInfoCell = component('jkj9dn', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  txtDesc: text,
  lstAwards: list(ComAwardIcon),
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  imgLoader: loader,
  txtUserName: text,
  txtPos: text,
  txtLastTime: text,
  txtWorkTime: text,
});

export const WorldRuinsPanel = component('tax1ck', { bgMask: mask, comInfo: WorldRuinsInfoCell });
