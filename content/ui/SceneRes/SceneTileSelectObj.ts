// SceneTileSelectObj and the parts that only it uses.
import { ButtonSmall } from '../CommonRes';
import { component, pages, text } from '../form';

export const CollectionPosCell = component('tuy4hk', { posStr: text });

export const SceneTileSelectObj = component('aosjt5', {
  MenuType: pages(4),
  btnMoveCity: ButtonSmall,
  btnBattleDef: ButtonSmall,
  btnPlace: ButtonSmall,
  btnYaoQing: ButtonSmall,
  clickPosCell: CollectionPosCell,
});
