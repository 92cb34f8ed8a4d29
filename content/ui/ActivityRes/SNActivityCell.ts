// SNActivityCell and the parts that only it uses.
import { ButtonBig, ButtonSmall, ComPlayerHeadIcon, ComUnionIcon, RuleButton, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const SNNewFlag = component('fb2zhf', { bgLoader: loader });

export const SNCityIcon = component('fb2zhe', { loadIcon: loader, desStr_0: text, desStr_1: text });

export const SNRankListCell = component('o16qhg', {
  RankIndex: pages(5),
  RankType: pages(2),
  gangImgLoader: ComUnionIcon,
  userIcon: ComPlayerHeadIcon,
  txtRank: text,
  txtName: text,
  txtScore: text,
});

export const SNActivityCell = component('gnx4gn', {
  PageType: pages(3),
  ActState: pages(2),
  ShowButton: pages(2),
  NoRankFlag: pages(2),
  ActivityState: pages(2),
  adLoader: loader,
  btnRule: RuleButton,
  newFlag: SNNewFlag,
  cityIcon: SNCityIcon,
  timeLoader: loader,
  btnView: ButtonSmall,
  btnStart: ButtonBig,
  btnHelp: ButtonSmall,
  btnPos: ButtonSmall,
  txtStep: text,
  txtLastTime: text,
  desStr_0: text,
  desStr_1: text,
  txtNextTime: text,
  desStr_3: text,
  txtEndDesc: text,
  desStr_2: text,
  pageOne: group,
  btnAwardView: ButtonSmall,
  lstRank: list(SNRankListCell),
  desStr_4: text,
  selfInfo: SNRankListCell,
  pageRank: group,
  btnPage3: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupPage: group,
});
