// WorldFavoritesPanel and the parts that only it uses.
import {
  ButtonSmall,
  CheckButton,
  CommonWindow,
  ComPlayerHeadIcon,
  ComServerTitle,
  TabButton,
} from '../CommonRes';
import { button, component, list, loader, mask, pages, place, text } from '../form';

export const WorldFavoritesCell = button('hfp22t', {
  Type: pages(4),
  EditModel: pages(2),
  isShowServer: pages(2),
  bgMask: mask,
  imgTile: loader,
  comSpace: place,
  imgIcon: loader,
  faceIcon: ComPlayerHeadIcon,
  txtName: text,
  txtPos: text,
  serverNameCell: ComServerTitle,
  btnSelected: CheckButton,
});

export const WorldFavoritesPanel = component('qpme3w', {
  PageIndex: pages(3),
  IsEditModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  lstCells: list(WorldFavoritesCell),
  btnOption: ButtonSmall,
  btnSelectAll: ButtonSmall,
  btnDelete: ButtonSmall,
});
