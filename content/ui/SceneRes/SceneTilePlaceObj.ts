// SceneTilePlaceObj and the parts that only it uses.
import { ButtonBig } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { ArmyMovieSpace, ArrowFull, TILES } from './shared';

export const CreateOption = component('bw6jp3', {
  IsBigModel: pages(2),
  btnYes: ButtonBig,
  btnCancel: ButtonBig,
});

export const SceneTilePlaceObj = component('vgb4e2', {
  TileSize: pages(5),
  IsSelected: pages(2),
  ShowLight: pages(2),
  ShowMenu: pages(2),
  ...TILES,
  loadRect: loader,
  comSpace: ArmyMovieSpace,
  movArrow: ArrowFull,
  createOptionCell: CreateOption,
  txtPos: text,
});
