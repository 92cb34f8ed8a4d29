// SceneTileObj.
import { component, loader, movie, pages, place, text } from '../form';
import { ArmyMovieSpace, ArrowFull, TILES } from './shared';

/**
 * Names the parts and switches of a tile without a layout. TILES is spread in among them, so a
 * later part of the same name would replace the shared one.
 */
export const SceneTileObj = component('uwuift', {
  TileSize: pages(6),
  ShowLight: pages(2),
  ShowShadow: pages(2),
  ShowInfo: pages(3),
  IsSelected: pages(2),
  ShowStatue: pages(2),
  ShowLevel: pages(2),
  ...TILES,
  movArrow: ArrowFull,
  imgLoader: loader,
  comSpace: ArmyMovieSpace,
  topMovie: place,
  imgGray: loader,
  imgFlag: loader,
  imgLevel: loader,
  imgName: loader,
  txtName: text,
  LightMovie: movie,
});
