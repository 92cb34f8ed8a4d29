// FightHallWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const FightTeamCell = component('kxc86m', {
  ShowInfo: pages(2),
  comHero1: ComHeroIcon,
  comHero2: ComHeroIcon,
  iconTalent: ComPlayerTalentIcon,
  comGodBeastA: ComGodBestIcon,
  btnSet: ButtonSmall,
  lstArms: list(ComArmyIcon),
  txtTeamID: text,
  desStr: text,
  txtDesc: text,
});

export const FightHallHelpCell = component('mb4p3i', {
  StateControl: pages(2),
  IsInCity: pages(2),
  bgCom: loader,
  btnShow: BtnNext_2,
  btnHidden: BtnNext_2,
  playerIcon: ComPlayerHeadIcon,
  timeBar: CommGreenBar,
  btnRepat: ButtonSmall,
  titleCell: CMTitleLabel,
  lstArms: list(ComArmyIcon),
  txtName: text,
  txtTime: text,
  txtAmount: text,
});

export const FightHallWnd = component('mb4p2w', {
  ShowList: pages(2),
  PageIndex: pages(2),
  comBg: CommonFullScreenWnd,
  btnUpgrade: ButtonBig,
  btnRecord: ButtonSmall,
  iconTalent: ComPlayerTalentIcon,
  comHero1: ComHeroIcon,
  comHero2: ComHeroIcon,
  comGodBeastA: ComGodBestIcon,
  comGodBeastB: ComGodBestIcon,
  lstHelp: list(FightHallHelpCell),
  desStr_0: text,
  txtTotal: text,
  txtTotal2: text,
  desStr_1: text,
  titleCell_0: CMTitleLabel,
  titleCell_1: CMTitleLabel,
  lstTeams: list(FightTeamCell),
  tButton2: TabButton,
  tButton1: TabButton,
  menuGroup: group,
});
