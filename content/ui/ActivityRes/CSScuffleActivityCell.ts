// CSScuffleActivityCell and the parts that only it uses.
import { ButtonSmall, ComServerTitle, RuleButton } from '../CommonRes';
import { button, component, list, loader, pages, place, text } from '../form';

export const BtnCSScuffleLogin = button('bvuelp', {
  IsEnabled: pages(2),
  imgLoader: loader,
  comSpace: place,
});

export const BtnScuffleRank = button('nterzg', { txtFightRankTitle: text, txtFightRank: text });

export const ServerNameLine = component('r95etk', {
  Color: pages(4),
  ShowLine: pages(2),
  txtName: ComServerTitle,
});

export const CSTimeCell = component('heefxy', { ViewModel: pages(2), txtValue: text });

export const CSScuffleActivityCell = component('r95ete', {
  ShowScore: pages(2),
  titleLoader: loader,
  exTitleLoader: loader,
  bgServerName: loader,
  btnLogin: BtnCSScuffleLogin,
  btnHelp: ButtonSmall,
  btnRule: RuleButton,
  btnFightRank: BtnScuffleRank,
  btnMaxScore: ButtonSmall,
  btnAwardView: ButtonSmall,
  btnScore: ButtonSmall,
  lstServer: list(ServerNameLine),
  lstTime: list(CSTimeCell),
  txtArmyScore: text,
  txtCityScore: text,
  txtKillScore: text,
  txtServerTitle: text,
  txtLastTimeTitle: text,
  txtTime: text,
  txtStatue: text,
  txtRankTip: text,
});
