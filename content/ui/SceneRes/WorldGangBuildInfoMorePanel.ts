// WorldGangBuildInfoMorePanel and the parts that only it uses.
import {
  BtnNext_2,
  ButtonSmall,
  ComArmyIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const GangBuildMarchInfoCell = component('grw8gh', {
  StateType: pages(2),
  ActModel: pages(2),
  ArmyInfo: pages(2),
  bgCom: loader,
  playerIcon: ComPlayerHeadIcon,
  txtInfoTitle: text,
  btnHidden: BtnNext_2,
  btnShow: BtnNext_2,
  btnReturn: ButtonSmall,
  btnSelfReturn: ButtonSmall,
  btnAdd: RoundButton,
  lstArms: list(ComArmyIcon),
  txtName: text,
  txtCount: text,
  txtCountTitle: text,
  txtStatue: text,
  txtHunt: text,
  txtHuntTitle: text,
});

export const InfoImageIcon = component('jpqy0b', { Type: pages(6) });

export const WorldGangBuildInfoMorePanel = component('grw8gg', {
  ActModel: pages(2),
  StatueFlag: pages(2),
  comPanel: CommonWindow,
  btnDelete: ButtonSmall,
  btnAddArmy: ButtonSmall,
  btnRule: RuleButton,
  imgLoader: loader,
  lstMarch: list(GangBuildMarchInfoCell),
  icon1: InfoImageIcon,
  icon2: InfoImageIcon,
  icon3: InfoImageIcon,
  txtTitle1: text,
  txtTitle2: text,
  txtTitle3: text,
  txtPos: text,
  txtInfo1: text,
  txtInfo2: text,
  txtInfo3: text,
  txtGangName: text,
  txtArmys: text,
});
