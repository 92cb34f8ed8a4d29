// CollegeUpgradeWnd.
import { ButtonBig, ButtonSmall, CommonWindow, ComResLine, EMoneyButton, GroupSlider } from '../CommonRes';
import { component, mask, pages, text } from '../form';
import { CollegeCell } from './shared';

export const CollegeUpgradeWnd = component('hdk9i', {
  ResCount: pages(9),
  UseEMoney: pages(3),
  UseCityLev: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  desStr_0: text,
  btnUpgrade: ButtonBig,
  btnFast: EMoneyButton,
  comRes1: ComResLine,
  comRes2: ComResLine,
  comRes3: ComResLine,
  comRes4: ComResLine,
  comRes5: ComResLine,
  comRes6: ComResLine,
  barLevel: GroupSlider,
  btnJump: ButtonSmall,
  iconPrev: CollegeCell,
  txtPrevName: text,
  txtTitle: text,
  desStr_1: text,
  iconCurrent: CollegeCell,
  iconNext: CollegeCell,
  iconMax: CollegeCell,
});
