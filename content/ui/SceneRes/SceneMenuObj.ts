// SceneMenuObj.
import { CommGreenBar, ComPlayerHeadIcon } from '../CommonRes';
import { component, movie, pages, text } from '../form';
import { FastMenuCell } from './shared';

export const SceneMenuObj = component('va2mdv', {
  MenuType: pages(4),
  IsCapture: pages(2),
  btnOne: FastMenuCell,
  btnTwo: FastMenuCell,
  btnThree: FastMenuCell,
  expBar: CommGreenBar,
  txtUserName: text,
  userIcon: ComPlayerHeadIcon,
  ShakeMoney: movie,
});
