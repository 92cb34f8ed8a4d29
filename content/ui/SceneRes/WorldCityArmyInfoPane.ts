// WorldCityArmyInfoPane and the parts that only it uses.
import { ButtonSmall, ComArmyIcon, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const CityArmyInfoCell = component('vletdb', {
  ActModel: pages(2),
  StateModel: pages(3),
  Position: pages(3),
  ShowActButton: pages(3),
  bgCom: loader,
  playerIcon: ComPlayerHeadIcon,
  timeBar: CommGreenBar,
  btnRepat: ButtonSmall,
  btnReturn: ButtonSmall,
  btnArmyInfo: ButtonSmall,
  txtTitle_2: text,
  txtTitle_3: text,
  lstArms: list(ComArmyIcon),
  txtName: text,
  txtTime: text,
  txtAmount: text,
  txtTitle: text,
});

export const WorldCityArmyInfoPane = component('p1epot', {
  comPanel: CommonWindow,
  lstPlayer: list(CityArmyInfoCell),
});
