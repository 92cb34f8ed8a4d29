// CollegeArmyUpgradeWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComArmyCollegeIcon,
  ComItemIcon,
  CommGreenBar,
  CommonWindow,
  ComResLine,
  EMoneyButton,
} from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { CollegeCell } from './shared';

export const ArmyCollegeUpgradeCell = component('aybxcp', {
  Model: pages(3),
  iconWork: ComArmyCollegeIcon,
  barCurrent: CommGreenBar,
  desStr: text,
  btnBuyTeam: ButtonSmall,
  btnFast: EMoneyButton,
  txtName: text,
  txtDesc: text,
});

export const ComFastUsee = component('wfazbz', { btnFast: EMoneyButton });

export const CollegeArmyUpgradeWnd = component('hdk9r', {
  ResCount: pages(9),
  ShowTipButton: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  iconCurrent: ComArmyCollegeIcon,
  iconNext: ComArmyCollegeIcon,
  iconMax: ComArmyCollegeIcon,
  comRes1: ComResLine,
  comRes2: ComResLine,
  comRes3: ComResLine,
  comRes4: ComResLine,
  comRes5: ComResLine,
  comRes6: ComResLine,
  btnFast: EMoneyButton,
  btnStart: ButtonBig,
  lstSpeedItem: list(ComItemIcon),
  upgradeInfo1: ArmyCollegeUpgradeCell,
  upgradeInfo2: ArmyCollegeUpgradeCell,
  comFast: ComFastUsee,
  btnAddSpeedFast: EMoneyButton,
  iconWork: ComArmyCollegeIcon,
  barCurrent: CommGreenBar,
  barCityLev: CommGreenBar,
  btnJump: ButtonSmall,
  iconMainLev: CollegeCell,
  txtCityLev: text,
  groupMainCity: group,
  desStr_1: text,
  txtDescCurrent: text,
  txtDescNext: text,
  txtDescMax: text,
  desStr_2: text,
  desStr_3: text,
  txtName: text,
  txtDesc: text,
});
