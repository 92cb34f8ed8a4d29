// ChatWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CheckButton,
  CloseButton,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  ComRedDot,
  EMoneyButton,
  TabButton,
} from '../CommonRes';
import { area, button, component, group, input, list, loader, mask, movie, pages, text } from '../form';

export const moneyBtn = button('cbj8y', { ShowRedDot: pages(2), redDot: ComRedDot });

export const ChatCell = component('ebrj9', { stateControl: pages(2) });

export const MoveCityChatCell = component('s6g5p', {
  moveType: pages(2),
  headIR: ComPlayerHeadIcon,
  refuseBtn: ButtonSmall,
  costBtn: EMoneyButton,
  moveBtn: ButtonBig,
  desStr: text,
  titleStr: text,
});

export const privateCell = component('fdocf', {
  delType: pages(2),
  ShowRedDot: pages(2),
  userIcon: ComPlayerHeadIcon,
  gouXuanBtn: CheckButton,
  redDot: ComRedDot,
  userNameLabel: text,
  userLvLabel: text,
  timeLabel: text,
  clickBg: area,
});

export const ChatTipCell = component('np0p1d', {
  loadBg: loader,
  closeBtn: CloseButton,
  txtCell_0: text,
  txtCell_1: text,
  txtCell_2: text,
  desStr: text,
  desStr_2: text,
  btn: ButtonBig,
});

export const ChatWnd = component('ebrj0', {
  PageIndex: pages(4),
  delType: pages(2),
  ShowPrompt: pages(2),
  showTipUI: pages(2),
  comFull: CommonFullScreenWnd,
  chatList: list(ChatCell),
  moveCityChatCell: MoveCityChatCell,
  btnPage3: TabButton,
  btnPage4: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupTab: group,
  privateList: list(privateCell),
  getMoneyBtn: moneyBtn,
  noTipLabel: text,
  treasureBtn: ButtonSmall,
  showBgMask: mask,
  chatTipCell: ChatTipCell,
  sendRedBagBtn: moneyBtn,
  btnSend: ButtonBig,
  desStr_1: text,
  txtInput: input,
  grpSend: group,
  allDeletBtn: ButtonSmall,
  delAllBtn: ButtonSmall,
  cancelBtn: ButtonBig,
  moveRedBagBtn: movie,
});
