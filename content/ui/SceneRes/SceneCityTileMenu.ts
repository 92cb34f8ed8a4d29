// SceneCityTileMenu.
import { CommGreenBar, ComPlayerHeadIcon } from '../CommonRes';
import { component, movie, pages, text } from '../form';
import { FastMenuCell } from './shared';

export const SceneCityTileMenu = component('bp1u0t', {
  MenuType: pages(5),
  IsCapture: pages(2),
  btnOne: FastMenuCell,
  btnTwo: FastMenuCell,
  btnThree: FastMenuCell,
  btnFour: FastMenuCell,
  expBar: CommGreenBar,
  txtUserName: text,
  userIcon: ComPlayerHeadIcon,
  ShakeMoney: movie,
});
