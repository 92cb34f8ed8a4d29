// WorldAddFavoritesPanel and the parts that only it uses.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { button, component, mask, pages, text } from '../form';

export const WorldFavoritesType = button('txu9za', { txtType: text });

export const WorldAddFavoritesPanel = component('qu5fng', {
  FavoriteType: pages(3),
  bgMask: mask,
  comPanel: CommonWindow,
  txtPosInfo: text,
  btnType1: WorldFavoritesType,
  btnType2: WorldFavoritesType,
  btnType3: WorldFavoritesType,
  btnAddFavorites: ButtonSmall,
  shareBtn: ButtonSmall,
});
