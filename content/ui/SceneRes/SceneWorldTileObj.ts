// SceneWorldTileObj and the parts that only it uses.
import { component, loader, movie, pages, place, text } from '../form';
import { ArmyMovieSpace, TilePosInfo } from './shared';

export const UnitTalkInfo = component('gjrfhd', { bgInfo: loader, txtInfo: text });

export const UnitTalkObject = component('qo94j7', {
  ShowInfo: pages(3),
  talkInfo: UnitTalkInfo,
  movLong: movie,
  movShort: movie,
});

export const SceneWorldTileObj = component('uwuifu', {
  TileSize: pages(6),
  ShowShadow: pages(2),
  ShowLevel: pages(2),
  ShowTalkInfo: pages(2),
  GangBuildType: pages(5),
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  effEnd: place,
  imgLoader: loader,
  comSpace: ArmyMovieSpace,
  topMovie: place,
  comTalk: UnitTalkObject,
  imgLevel: loader,
  unionIconBg: loader,
  unionIconTop: loader,
});
