// GameHallMainWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, ComRedDot, RoundButton } from '../CommonRes';
import { button, component, list, loader, pages, text } from '../form';

export const GameHallCell = button('hrxx3', {
  ShowRedDot: pages(2),
  IsActivited: pages(2),
  imgLoader: loader,
  redDot: ComRedDot,
  txtName: text,
  txtDesc: text,
});

export const GameHallMainWnd = component('hrxx0', {
  comPanel: CommonFullScreenWnd,
  lstGames: list(GameHallCell),
  btnAdd: RoundButton,
  btnShop: ButtonSmall,
  loadIcon: loader,
  txtCount: text,
  hasResValue: text,
});
