// UnionMcAwardWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const UnionMCAwardCell = component('rtwofc', {
  AwardModel: pages(2),
  IsCanReward: pages(2),
  barTime: CommGreenBar,
  awIcon: ComAwardIcon,
  fenPeibtn: ButtonSmall,
  titleCell: CMTitleLabel,
  ptList: list(ComAwardIcon),
  titleStr_0: text,
  txtDescTitle: text,
  desStr_4: text,
  desStr_2: text,
  desStr_0: text,
});

export const MCCityTaskInfo = component('df18nm', {
  imgCity: loader,
  barTime: CommGreenBar,
  btnExAward: ButtonSmall,
  txtTaskTitle: text,
  cityName: text,
  desStr: text,
  txtTaskAwardTitle: text,
  txtTaskInfo: text,
  txtTaskAward: text,
});

export const MCOneGuiShuCell = component('r5b9ex', {
  btn: ButtonBig,
  cityName: text,
  desStr: text,
  imgCity: loader,
});

export const MCGuiShuCell = component('r5b9ev', { CityType: pages(2), lstCity: list(MCOneGuiShuCell) });

export const UnionMcAwardWnd = component('r5b9ey', {
  tabType: pages(4),
  ActState: pages(2),
  HasTask: pages(2),
  comWindow: CommonFullScreenWnd,
  recordBtn: ButtonSmall,
  btnTaskRank: ButtonSmall,
  lstCity: list(MCGuiShuCell),
  lstAward: list(UnionMCAwardCell),
  txtDesc: text,
  awardInfo: UnionMCAwardCell,
  tab_tsBtn: TabButton,
  tab_gsBtn: TabButton,
  tab_gjBtn: TabButton,
  tab_cjBtn: TabButton,
  tabGroup: group,
  lstTask: list(MCCityTaskInfo),
  txtTaskDesc: text,
  groupTask: group,
  tabList: list(TabButton),
});
