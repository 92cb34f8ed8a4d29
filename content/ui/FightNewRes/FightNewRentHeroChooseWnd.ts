// FightNewRentHeroChooseWnd.
import {
  ButtonSmall,
  ComAttrCell_0,
  ComHeroIcon,
  ComItemIcon,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const FightNewRentHeroChooseWnd = component('noz02u', {
  isChooseData: pages(2),
  comWindow: CommonFullScreenWnd,
  btnBg: loader,
  rentBtn: ButtonSmall,
  heroCell: ComHeroIcon,
  hasRentNum: text,
  buyRentNum: text,
  tabList: list(TabButton),
  list: list(ComItemIcon),
  attrList: list(ComAttrCell_0),
  heroName: text,
});
