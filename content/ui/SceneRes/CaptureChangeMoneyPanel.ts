// CaptureChangeMoneyPanel.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon, GroupSlider } from '../CommonRes';
import { component, text } from '../form';

export const CaptureChangeMoneyPanel = component('oejwue', {
  comPanel: CommonWindow,
  userIcon: ComPlayerHeadIcon,
  txtUserName: text,
  txtGangName: text,
  txtPower: text,
  txtLocal: text,
  txtTitle: text,
  txtMoney: text,
  barAmount: GroupSlider,
  desStr: text,
  btnSave: ButtonSmall,
});
