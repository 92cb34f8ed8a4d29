// CommonNewArmyDialog.
import { component, group, loader, mask, movie, pages, place, text } from '../form';
import { BtnShare, ButtonBig } from './buttons';
import { NewArmyAttribInfo, NewArmyTipInfo } from './rows';

export const CommonNewArmyDialog = component('gbotgk', {
  IsCanShare: pages(2),
  ShowMovie: pages(2),
  sprMask: mask,
  effButton: place,
  effTop: place,
  imgTitleText: loader,
  imgArmyIcon: loader,
  imgArmyLeft: loader,
  imgArmyRight: loader,
  comInfo: NewArmyAttribInfo,
  armyTip: NewArmyTipInfo,
  btnOK: ButtonBig,
  shareBtn: BtnShare,
  txtArmyName: text,
  infoGroup: group,
  movLight: movie,
});
