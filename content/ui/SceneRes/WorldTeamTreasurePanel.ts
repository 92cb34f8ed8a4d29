// WorldTeamTreasurePanel and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const WorldTeamTreasureCell = component('se1lf9', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  bgImage: loader,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  imgLoader: loader,
  nameStr: text,
  txtPos: text,
  gangNameStr: text,
  miningTime: text,
  overTime: text,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  btnAct5: ButtonSmall,
  titleCell: CMTitleLabel,
  lstAwards: list(ComAwardIcon),
});

export const WorldTeamTreasurePanel = component('w31g1z', { bgMask: mask, comInfo: WorldTeamTreasureCell });
