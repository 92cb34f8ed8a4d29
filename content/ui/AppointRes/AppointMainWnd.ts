// AppointMainWnd and the parts that only it uses.
import { ButtonSmall, ComAttrCell_0, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { AppointHeroIcon } from './shared';

export const AppointCell = component('hbdzb', {
  HasAttrib: pages(2),
  TileSize: pages(6),
  imgBuild: loader,
  iconLeft: AppointHeroIcon,
  iconRight: AppointHeroIcon,
  lstAttrib: list(ComAttrCell_0),
  txtBuild: text,
  txtDesc: text,
  desStr: text,
  txtTotal: text,
});

export const AppointMainWnd = component('hbdz0', {
  PageIndex: pages(2),
  comPanel: CommonFullScreenWnd,
  lstItem: list(AppointCell),
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupTab: group,
  btnOneKey: ButtonSmall,
});
