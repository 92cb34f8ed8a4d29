// CaptureOccupyInfoPanel.
import {
  ButtonBig,
  CheckButton,
  ComCostIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  GroupSlider,
} from '../CommonRes';
import { component, mask, text } from '../form';

export const CaptureOccupyInfoPanel = component('te281nf', {
  bgMask: mask,
  comPanel: CommonWindow,
  iconMoney1: ComCostIcon,
  iconMoney2: ComCostIcon,
  userIcon: ComPlayerHeadIcon,
  btnYes: ButtonBig,
  btnCancel: ButtonBig,
  btnCheck: CheckButton,
  barAmount: GroupSlider,
  txtUserName: text,
  txtPower: text,
  txtGangName: text,
  desStr: text,
  txtTitle1: text,
  txtTitle2: text,
  txtMoney1: text,
  txtMoney2: text,
  txtTipInfo: text,
  txtCheckTip: text,
});
