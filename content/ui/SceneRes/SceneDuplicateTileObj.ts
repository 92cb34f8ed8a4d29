// SceneDuplicateTileObj.
import { component, pages, place } from '../form';
import { ArmyMovieSpace, TilePosInfo } from './shared';

/**
 * Names the parts of a tile without a layout; its one switch, MaskType, has pages 0 to 2.
 */
export const SceneDuplicateTileObj = component('dhmug2', {
  MaskType: pages(3),
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  comSpace: ArmyMovieSpace,
  topMovie: place,
});
