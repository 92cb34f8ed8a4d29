// MCFenPeiWnd.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd, EmperorPlayerIcon, GroupSlider } from '../CommonRes';
import { component, list, text } from '../form';

export const MCFenPeiWnd = component('r5b9f3', {
  comWindow: CommonFullScreenWnd,
  slider: GroupSlider,
  btn: ButtonBig,
  itemIcon: ComItemIcon,
  listUsers: list(EmperorPlayerIcon),
  txtItemName: text,
  txtDesc: text,
  txtItemDesc: text,
});
