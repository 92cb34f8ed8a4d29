// HuntingRankWnd and the parts that only it uses.
import { CommonFullScreenWnd, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const HuntingRankCell = component('infkij', {
  bgRank: ComRankBg,
  playerIcon: ComPlayerHeadIcon,
  imgFood: loader,
  txtUserName: text,
  txtScore: text,
  txtFood: text,
});

export const HuntingRankWnd = component('infkii', {
  comPanel: CommonFullScreenWnd,
  btnBg: loader,
  comSelf: HuntingRankCell,
  lstRank: list(HuntingRankCell),
  txtTitle1: text,
  txtTitle2: text,
  txtTitle3: text,
  txtTitle4: text,
});
