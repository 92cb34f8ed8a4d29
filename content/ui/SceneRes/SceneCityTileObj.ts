// SceneCityTileObj.
import { component, loader, pages, place } from '../form';
import { ArmyMovieSpace, TilePosInfo } from './shared';

/**
 * Names the parts and page switches of a tile and gives no layout for them. TileSize runs over
 * pages 0 to 5, while shadow, statue, level, light and name each have a switch of two pages.
 */
export const SceneCityTileObj = component('patm85', {
  TileSize: pages(6),
  ShowShadow: pages(2),
  ShowStatue: pages(2),
  ShowLevel: pages(2),
  ShowLight: pages(2),
  ShowName: pages(2),
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  imgLight: loader,
  imgLoader: loader,
  comSpace: ArmyMovieSpace,
  topMovie: place,
  imgGray: loader,
  imgFlag: loader,
  imgLevel: loader,
  imgName: loader,
});
