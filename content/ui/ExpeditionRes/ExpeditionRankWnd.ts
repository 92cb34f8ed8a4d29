// ExpeditionRankWnd and the parts that only it uses.
import {
  ButtonBig,
  CMTitleLabel,
  ComItemIcon,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const ExpeditionAllRankCell = component('u1581b', {
  rankindex: pages(5),
  cellBg: loader,
  indexIcon: loader,
  userIcon: ComPlayerHeadIcon,
  indexLabel: text,
  nameLabel: text,
  checkPointStr: text,
  timeStr: text,
  chapterNameStr: text,
});

export const FirstPassRankCell = component('u1581e', {
  userIcon: ComPlayerHeadIcon,
  titleCell: CMTitleLabel,
  getBtn: ButtonBig,
  list: list(ComItemIcon),
  playerNameStr: text,
});

export const ExpeditionRankWnd = component('u1581a', {
  uiType: pages(2),
  comPanel: CommonFullScreenWnd,
  myRankCell: ExpeditionAllRankCell,
  allRankList: list(ExpeditionAllRankCell),
  firstPassList: list(FirstPassRankCell),
  noDateStr: text,
  tButton2: TabButton,
  tButton1: TabButton,
  menuGroup: group,
});
