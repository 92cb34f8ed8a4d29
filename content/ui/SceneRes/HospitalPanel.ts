// HospitalPanel and the parts that only it uses.
import {
  BgItem,
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  CommonFullScreenWnd,
  EMoneyButton,
  RoundButton,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const ArmyUnitCell = component('xzpg0s', {
  ActModel: pages(4),
  IsSelected: pages(2),
  ShowBar: pages(2),
  ShowChooice: pages(2),
  ShowDelBtn: pages(2),
  ShowInfo: pages(3),
  bgQuaility: BgItem,
  iconImg: loader,
  btnChoice: ButtonSmall,
  btnDel: RoundButton,
  timeBar: CommGreenBar,
  txtLevel: text,
  txtStatue: text,
});

export const HospitalPanelCell = component('iokmlw', {
  cell_1: ArmyUnitCell,
  cell_2: ArmyUnitCell,
  cell_3: ArmyUnitCell,
  cell_4: ArmyUnitCell,
});

export const HospitalPanel = component('qe7f8i', {
  ActModel: pages(2),
  PageIndex: pages(4),
  CSModel: pages(2),
  bgCom: CommonFullScreenWnd,
  timeBar: CommGreenBar,
  btnSingle: ButtonSmall,
  btnAll: ButtonSmall,
  btnAdd: RoundButton,
  btnStart: ButtonBig,
  btnUpgrade: ButtonBig,
  btnFast: EMoneyButton,
  armyList: list(HospitalPanelCell),
  txtAmount: text,
  txtTitle: text,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  groupTab: group,
});
