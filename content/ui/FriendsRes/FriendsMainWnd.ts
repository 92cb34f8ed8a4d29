// FriendsMainWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon, TabButton } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const FriendBlackCell = component('f3c9c', {
  headIR: ComPlayerHeadIcon,
  areaIcon: loader,
  btn: ButtonBig,
  playerName: text,
  playerLv: text,
  locLabel: text,
});

export const FriendsCell = component('pu008', {
  lineType: pages(2),
  cellType: pages(2),
  HelpModel: pages(2),
  bgBox: loader,
  userIcon: ComPlayerHeadIcon,
  areaIcon: loader,
  clearBtn: ButtonSmall,
  okBtn: ButtonSmall,
  userNameLabel: text,
  userLvLabel: text,
  locLabel: text,
  onLineLabel: text,
  timeLabel: text,
  btnSendPoint: ButtonSmall,
  btnFriendGoto: ButtonSmall,
  btnGetPoint: ButtonBig,
});

export const FriendsMainWnd = component('pu002', {
  PageIndex: pages(3),
  ShowNone: pages(2),
  titleBg: CommonFullScreenWnd,
  friendsList: list(FriendsCell),
  listBlack: list(FriendBlackCell),
  btnSearch: ButtonSmall,
  btnLog: ButtonSmall,
  tButton1: TabButton,
  tButton2: TabButton,
  tButton3: TabButton,
  menuGroup: group,
  btnFriendPoint: ButtonSmall,
  btnOneKey: ButtonSmall,
  txtTodayPoint: text,
  noTipLabel: text,
});
