// ExBagWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CheckButton,
  ComAwardIcon,
  CommonFullScreenWnd,
  TabButton,
} from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const BagLine = component('7mik15', {
  IsSelected: pages(2),
  SelectItem: pages(2),
  ActModel: pages(2),
  awIcon4: ComAwardIcon,
  awIcon3: ComAwardIcon,
  awIcon2: ComAwardIcon,
  awIcon1: ComAwardIcon,
  bgDesc: loader,
  txtDesc: text,
  btnAct: ButtonSmall,
  overTime: text,
});

export const ExBagWnd = component('7mik14', {
  InfoType: pages(2),
  comPanel: CommonFullScreenWnd,
  lstItem: list(BagLine),
  btnSell: ButtonSmall,
  btnUse: ButtonBig,
  btnComp: ButtonSmall,
  btnJump: ButtonSmall,
  btnRepair: ButtonSmall,
  btnCheck: CheckButton,
  btnUseOneKey: ButtonSmall,
  btnMergeOneKey: ButtonSmall,
  btnAddSpeedSumit: ButtonSmall,
  btnEquipSplitAll: ButtonSmall,
  btnEquipSelect: ButtonSmall,
  tabList: list(TabButton),
});
