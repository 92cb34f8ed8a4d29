// ChangeUnionInfoWnd.
import { ButtonSmall, CommonWindow, ComUnionIcon, EMoneyButton, SwithBtn } from '../CommonRes';
import { component, mask, text } from '../form';
import { LvLimitUnionCell, NameEditUnionCell } from './shared';

export const ChangeUnionInfoWnd = component('jc7d1l', {
  bgMask: mask,
  comWindow: CommonWindow,
  unionNameEditCell: NameEditUnionCell,
  unionDaiHaoEditCell: NameEditUnionCell,
  unionLvLimitCell: LvLimitUnionCell,
  createCostBtn: EMoneyButton,
  chooseBtn: ButtonSmall,
  iconIR: ComUnionIcon,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  zhaoMuBtn: SwithBtn,
});
