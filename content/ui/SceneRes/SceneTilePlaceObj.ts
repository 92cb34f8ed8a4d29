// What is being placed on the map, and the buttons under it.
import { ButtonBig } from '../CommonRes';
import { component, loader, pages, row, text } from '../form';
import { ArmyMovieSpace, ArrowFull, TILES } from './shared';

/** Under a building that is being placed. */
export const CreateOption = component(
  'bw6jp3',
  { IsBigModel: pages(2), btnYes: ButtonBig, btnCancel: ButtonBig },
  ({ btnYes, btnCancel }) =>
    row({ w: 388, h: 70, gap: 8 }, btnCancel({ w: 190, h: 70 }), btnYes({ w: 190, h: 70 })),
);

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
