// RoleInfoWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComAnimotionAndImgCell,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  CommReverseProgressBar,
  ComPlayerHeadIcon,
  ComRedDot,
  TabButton,
} from '../CommonRes';
import { button, component, group, list, loader, pages, text } from '../form';

export const RoleInfoBaseCell = button('oncgv', {
  buildType: pages(2),
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
  redDot: ComRedDot,
  txtName: text,
  noJiHuoName: text,
});

export const RoleSkinObject = component('oovqq6', {
  buildType: pages(2),
  jiHuoType: pages(2),
  isUse: pages(2),
  bgImage: loader,
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
  listBase: list(RoleInfoBaseCell),
  skinGetBtn: ButtonBig,
  useBtn: ButtonBig,
  isUseLabel: text,
  leftDes_0: text,
  leftDes_1: text,
  leftDes_2: text,
  leftDes_3: text,
  rightDes: text,
});

export const RoleBuffItemCell = component('d26m14', {
  UseModel: pages(2),
  itemIcon: ComItemIcon,
  btnBuy: ButtonBig,
  btnUse: ButtonBig,
  txtTitle: text,
  txtDesc: text,
});

export const RoleBuffCell = component('d26m13', {
  OpenModel: pages(2),
  RunModel: pages(2),
  bgSub: loader,
  bg: loader,
  btnOpen: BtnNext_2,
  timeBar: CommReverseProgressBar,
  bgItem: loader,
  useItemIcon: loader,
  iconImg: loader,
  txtTitle: text,
  txtDesc: text,
  txtInfo: text,
  lstSub: list(RoleBuffItemCell),
  txtCDTime: text,
});

export const RoleInfoAttribCell = component('zirg15', { IsShowBg: pages(2), txtName: text, txtValue: text });

export const RoleInfoAttribPage = component('zirg16', {
  titleArmBg: loader,
  titleGrowBg: loader,
  titleOtherBg: loader,
  titleArm: text,
  titleGrow: text,
  titleOther: text,
  lstArm: list(RoleInfoAttribCell),
  lstGrow: list(RoleInfoAttribCell),
  lstOther: list(RoleInfoAttribCell),
});

export const BtnPlayerCollege = button('rv9u27', { ShowRedDot: pages(2), redDot: ComRedDot });

export const RoleInfoWnd = component('kksv0', {
  SexControl: pages(2),
  PageIndex: pages(3),
  comFull: CommonFullScreenWnd,
  comSkin: RoleSkinObject,
  expBar: CommGreenBar,
  BtnName: ButtonSmall,
  BtnPlace: ButtonSmall,
  BtnSex: ButtonSmall,
  btnHead: ComPlayerHeadIcon,
  BtnCopy: ButtonSmall,
  btnArmyMore: ButtonSmall,
  btnUpgrade: ButtonBig,
  laServer: text,
  laServerID: text,
  laLevel: text,
  laSex: text,
  laPlace: text,
  laCombat: text,
  txtName: text,
  txtServer: text,
  txtServerID: text,
  txtLevel: text,
  txtPlace: text,
  txtCombat: text,
  laGuild: text,
  txtGuild: text,
  laArmyCount: text,
  txtTotalArms: text,
  grpInfo: group,
  lstBuff: list(RoleBuffCell),
  comAttrib: RoleInfoAttribPage,
  btnBg: loader,
  tabList: list(TabButton),
  BtnSetup: ButtonSmall,
  BtnPlayerCollege,
  btnRank: ButtonSmall,
});
