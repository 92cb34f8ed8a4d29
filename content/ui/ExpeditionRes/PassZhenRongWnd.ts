// PassZhenRongWnd.
import { ButtonSmall, ComArmyIcon, ComHeroIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const PassZhenRongWnd = component('u1581i', {
  bgMask: mask,
  comWindow: CommonWindow,
  checkInfoBtn: ButtonSmall,
  checkAttrBtn: ButtonSmall,
  userIcon: ComPlayerHeadIcon,
  heroList: list(ComHeroIcon),
  armsList: list(ComArmyIcon),
  gangNameStr: text,
  desStr_1: text,
  desStr_2: text,
  playerNameStr: text,
});
