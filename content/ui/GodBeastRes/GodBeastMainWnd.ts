// GodBeastMainWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonSmall,
  ComGodBestIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComRedDot,
  EMoneyButton,
} from '../CommonRes';
import { button, component, list, loader, pages, place, text } from '../form';
import { ExpProgressBar } from './shared';

export const BtnRaise = button('dvasp', { ShowRedDot: pages(2), redDot: ComRedDot });

export const GodBeastMainWnd = component('hrzq2', {
  Model: pages(3),
  HeroType: pages(4),
  comPanel: CommonFullScreenWnd,
  lstBeast: list(ComGodBestIcon),
  comEffBottom: place,
  imgHero: loader,
  comEffTop: place,
  btnHatch: ButtonSmall,
  btnNextPage: BtnNext_2,
  btnPrevPage: BtnNext_2,
  btnRaise: BtnRaise,
  btnView: ButtonSmall,
  btnFast: EMoneyButton,
  barTime: ExpProgressBar,
  imgName: loader,
  imgType: loader,
  expBar: CommGreenBar,
  txtLevel: text,
  txtFight: text,
  desStr_0: text,
  desStr_1: text,
});
