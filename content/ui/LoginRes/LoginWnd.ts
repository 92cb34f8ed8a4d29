// LoginWnd and the parts that only it uses.
import { button, component, field, input, list, loader, mask, movie, pages, text } from '../form';
import { ButtonBig, CloseButton, CommonWindow } from './shared';

export const ComBackground = component('kuy62g', { bgLoader: loader });

export const CurrentServer = button('op3711', {
  state: pages(2),
  bgChangeServer: loader,
  txtCurrentServer: text,
});

export const LoginChangeUser = component('uqo8lc', {
  comPanel: CommonWindow,
  btnLogin: ButtonBig,
  txtInfo_1: text,
  txtInfo_2: text,
  txtUserName: input,
  txtPassword: input,
});

export const LoginRegister = component('sihe5l', {
  comPanel: CommonWindow,
  btnRegister: ButtonBig,
  txtInfo_1: text,
  txtInfo_2: text,
  txtUserName: input,
  txtPassword: input,
});

export const ServerCell = button('nhunq9', {
  state: pages(4),
  IsSelected: pages(2),
  DoubleLine: pages(2),
  txtCurrentServer: text,
  txtStatue: text,
});

export const ServerList = component('p19ic5', {
  bgMask: mask,
  btnClose: CloseButton,
  chooseNameStr: text,
  lstGroup: list(),
  lstServer: list(ServerCell),
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
});

export const YuYueBtn = button('zxdtuo');

export const LoginWnd = component('op3715', {
  Page: pages(2),
  ShowWaiting: pages(2),
  comBg: ComBackground,
  blackBg: loader,
  bgTitle: loader,
  bgUserName: field,
  btnCurrentServer: CurrentServer,
  btnLogin: ButtonBig,
  btnNotice: ButtonBig,
  btnLanguage: ButtonBig,
  btnChangeUser: ButtonBig,
  btnCreate: ButtonBig,
  btnRegister: ButtonBig,
  btnRandom: ButtonBig,
  txtTip: text,
  txtUserName: input,
  txtCreateName: input,
  txtErrorCode: text,
  txtVerInfo: text,
  comChangeUser: LoginChangeUser,
  comRegister: LoginRegister,
  comServerList: ServerList,
  teamYYBtn: ButtonBig,
  shareYYBtn: ButtonBig,
  gzhYYBtn: ButtonBig,
  awardYYBtn: ButtonBig,
  ruleYYBtn: ButtonBig,
  bagYYBtn: ButtonBig,
  yuYueBtn: YuYueBtn,
  rankBtn: ButtonBig,
  minGameBtn: ButtonBig,
  autoLoginDes: text,
  showBg: movie,
  movWaiting: movie,
});
