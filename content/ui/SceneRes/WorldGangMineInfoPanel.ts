// WorldGangMineInfoPanel and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const WorldGangMineInfoCell = component('g70gdq', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  ResIcon: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  titleCell: CMTitleLabel,
  lstAwards: list(ComAwardIcon),
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  imgLoader: loader,
  txtUserName: text,
  txtDesc: text,
  txtPos: text,
  txtDescTitle: text,
  txtTimeTitle: text,
  txtRefreshTime: text,
});

export const WorldGangMineInfoPanel = component('jmlqkm', { bgMask: mask, comInfo: WorldGangMineInfoCell });
