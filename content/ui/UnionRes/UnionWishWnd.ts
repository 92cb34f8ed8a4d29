// UnionWishWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComHeroIcon,
  ComItemIcon,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  TabButton,
} from '../CommonRes';
import { component, list, loader, pages, place, text } from '../form';

export const UnionWishCell = component('tao6hu', {
  isMy: pages(2),
  headIcon: ComPlayerHeadIcon,
  itemIcon: ComItemIcon,
  btn: ButtonBig,
  playerName: text,
  playerLv: text,
});

export const UnionWishHeroLine = component('kt8f1r1', {
  heroIcon4: ComHeroIcon,
  heroIcon3: ComHeroIcon,
  heroIcon2: ComHeroIcon,
  heroIcon1: ComHeroIcon,
});

export const UnionWishWnd = component('tao6hq', {
  tabType: pages(2),
  comWindow: CommonFullScreenWnd,
  tabList: list(TabButton),
  heroList: list(UnionWishHeroLine),
  buyWeekBtn: ButtonSmall,
  wishBtn: ButtonSmall,
  desStr: text,
  imgBgLoader: loader,
  wishList: list(UnionWishCell),
  noDateStr: text,
  titleStr: text,
  hasNumStr: text,
  loadArmature: place,
});
