// AtkInfoPanel and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComHeroIcon,
  CommGreenBar,
  CommonWindow,
  ComPlayerHeadIcon,
} from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const AtkInfoCell = component('kcepda', {
  txtTitle: text,
  playerIcon: ComPlayerHeadIcon,
  txtName: text,
  txtLevel: text,
  heroIcon1: ComHeroIcon,
  heroIcon2: ComHeroIcon,
  titleCell: CMTitleLabel,
  lstArms: list(ComArmyIcon),
});

export const AtkInfoPanel = component('kcepd4', {
  Model: pages(3),
  Type: pages(4),
  ActModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  btnCancel: ButtonBig,
  btnHelp: ButtonSmall,
  playerIcon: ComPlayerHeadIcon,
  barTime: CommGreenBar,
  btnPos: ButtonSmall,
  btnCurPos: ButtonSmall,
  titleCell: CMTitleLabel,
  txtName: text,
  txtLevel: text,
  txtPosTitle: text,
  txtTime: text,
  txtCurPostitle: text,
  baseInfo: group,
  userInfo: AtkInfoCell,
  lstUsers: list(AtkInfoCell),
});
