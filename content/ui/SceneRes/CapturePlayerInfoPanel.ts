// CapturePlayerInfoPanel.
import { ButtonSmall, ComCostIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, text } from '../form';

export const CapturePlayerInfoPanel = component('m4kk1nc', {
  bgMask: mask,
  comPanel: CommonWindow,
  userIcon: ComPlayerHeadIcon,
  iconMoney: ComCostIcon,
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  btnAct3: ButtonSmall,
  btnAct4: ButtonSmall,
  btnAct5: ButtonSmall,
  btnAct6: ButtonSmall,
  txtUserName: text,
  txtPower: text,
  txtGangName: text,
  txtLocal: text,
  txtTitle: text,
  txtMoney: text,
  txtLastTime: text,
});
