// WorldResourceInfo and the parts that only it uses.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommGreenBar } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const WorldReourceInfoCell = component('iv4m9p', {
  ActModel: pages(2),
  DisplayArrow: pages(2),
  ResIcon: pages(2),
  bgImage: loader,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  lstAwards: list(ComAwardIcon),
  btnStart: ButtonBig,
  imgLoader: loader,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  txtTitleDesc: text,
  progressBar: CommGreenBar,
  txtUserName: text,
  txtUserLevel: text,
  txtDesc: text,
  txtPos: text,
  txtDescTitle: text,
  txtRefreshTime: text,
  txtTimeTitle: text,
  speedStr: text,
});

export const WorldResourceInfo = component('b3ei2e', { bgMask: mask, comInfo: WorldReourceInfoCell });
