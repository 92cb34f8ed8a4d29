// WorldDarkFortressInfoPanel and the parts that only it uses.
import { ButtonSmall, CMTitleLabel, ComAwardIcon, CommGreenBar } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';
import { BtnStrengthBattle } from './shared';

export const WorldDarkFortressInfoCell = component('mj7udy', {
  DisplayArrow: pages(2),
  garrison: pages(2),
  lineNumType: pages(2),
  hideStrengthBtn: pages(2),
  bgImage: loader,
  titleCell: CMTitleLabel,
  lstAwards: list(ComAwardIcon),
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  comProgressBar: CommGreenBar,
  btnShare: ButtonSmall,
  btnCollection: ButtonSmall,
  attrBtn: BtnStrengthBattle,
  imgLoader: loader,
  nameStr: text,
  txtPos: text,
  powerStr: text,
  hasNumStr: text,
  txtTimeTitle: text,
  txtRefreshTime: text,
  nextStr: text,
});

export const WorldDarkFortressInfoPanel = component('ckrpx1', {
  bgMask: mask,
  comInfo: WorldDarkFortressInfoCell,
});
