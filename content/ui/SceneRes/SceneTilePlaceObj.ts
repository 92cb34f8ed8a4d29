// SceneTilePlaceObj and the parts that only it uses.
import { ButtonBig } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { ArmyMovieSpace, ArrowFull, TilePosInfo } from './shared';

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
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  tile_5: TilePosInfo,
  tile_6: TilePosInfo,
  tile_7: TilePosInfo,
  tile_8: TilePosInfo,
  tile_9: TilePosInfo,
  tile_10: TilePosInfo,
  tile_11: TilePosInfo,
  tile_12: TilePosInfo,
  tile_13: TilePosInfo,
  tile_14: TilePosInfo,
  tile_15: TilePosInfo,
  tile_16: TilePosInfo,
  loadRect: loader,
  comSpace: ArmyMovieSpace,
  movArrow: ArrowFull,
  createOptionCell: CreateOption,
  txtPos: text,
});
