// AtkListWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  RuleButton,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';

export const FSRuinsInfoCell = component('gvvtdn', {
  Type: pages(4),
  btnPos: ButtonSmall,
  monsterIcon: ComPlayerHeadIcon,
  barTime: CommGreenBar,
  btnView: ButtonSmall,
  btnHelp: ButtonSmall,
  txtMonsterName: text,
  txtTargetPos: text,
});

export const FSRuinsInfo = component('d7sndf', {
  adLoader: loader,
  btnRule: RuleButton,
  btnList: ButtonSmall,
  btnHelp: ButtonSmall,
  btnHistory: ButtonSmall,
  btnCancel: ButtonBig,
  txtStep: text,
  txtLastTime: text,
  txtDesc: text,
  lstInfo: list(FSRuinsInfoCell),
});

export const AtkListCell = component('kcepd3', {
  Type: pages(4),
  btnView: ButtonSmall,
  btnHelp: ButtonSmall,
  userIcon: ComPlayerHeadIcon,
  barTime: CommGreenBar,
  btnPos: ButtonSmall,
  txtName: text,
  txtLevel: text,
  txtTargetPos: text,
});

export const AtkListWnd = component('kcepd1', {
  PageIndex: pages(3),
  ActivityTye: pages(2),
  comPanel: CommonFullScreenWnd,
  RuinsInfo: FSRuinsInfo,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  groupTab: group,
  btnCancelAll: ButtonSmall,
  lstPlayer: list(AtkListCell),
});
