// CaptureBuildInfoPanel and the parts that only it uses.
import { ButtonSmall, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const CaptureMoneyCell = component('vur33n', { ViewModel: pages(5), txtMoney: text });

export const CaptureBuildInfoPanel = component('e61j4u', {
  comPanel: CommonWindow,
  imgBg: loader,
  imgTopBg: loader,
  playerIcon: ComPlayerHeadIcon,
  barTime: CommGreenBar,
  txtTitle: text,
  txtUserName: text,
  txtGangName: text,
  txtPower: text,
  lstMoney: list(CaptureMoneyCell),
  btnChange: ButtonSmall,
  btnFree: ButtonSmall,
  btnGoto: ButtonSmall,
  btnView: ButtonSmall,
});
