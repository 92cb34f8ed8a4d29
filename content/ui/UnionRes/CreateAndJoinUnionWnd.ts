// CreateAndJoinUnionWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComUnionIcon, EMoneyButton, SwithBtn, TabButton } from '../CommonRes';
import { component, group, input, list, mask, pages, text } from '../form';
import { LvLimitUnionCell, NameEditUnionCell } from './shared';

export const JoinUnionCell = component('lhku1', {
  joinTypeChange: pages(2),
  iconIR: ComUnionIcon,
  joinBtn: ButtonSmall,
  hasJoinBtn: ButtonSmall,
  unionNameStr: text,
  powerStr: text,
  limiteStr: text,
  numberStr: text,
  limiteValueStr: text,
});

export const CreateAndJoinUnionWnd = component('lhku0', {
  unionChooseType: pages(2),
  createUnionCost: pages(2),
  ShowPrompt: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  createTabBtn: TabButton,
  joinTabbtn: TabButton,
  tabGroup: group,
  searchBtn: ButtonSmall,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  editPrompt: text,
  checkEdit: input,
  noDataStr: text,
  joinList: list(JoinUnionCell),
  joinGroup: group,
  unionNameEditCell: NameEditUnionCell,
  unionDaiHaoEditCell: NameEditUnionCell,
  unionLvLimitCell: LvLimitUnionCell,
  createCostBtn: EMoneyButton,
  createNoCostBtn: ButtonSmall,
  desStr: text,
  chooseBtn: ButtonSmall,
  iconIR: ComUnionIcon,
  zhaoMuBtn: SwithBtn,
  createGroup: group,
});
