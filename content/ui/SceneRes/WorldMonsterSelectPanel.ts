// WorldMonsterSelectPanel.
import { ButtonBig, CommonWindow, GroupSlider, RoundButton } from '../CommonRes';
import { component, list, mask, text } from '../form';
import { WorldSearchInfoCell } from './shared';

export const WorldMonsterSelectPanel = component('cvpk1v', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstItems: list(WorldSearchInfoCell),
  sliderCount: GroupSlider,
  btnAdd: RoundButton,
  txtInfo_1: text,
  txtInfo_2: text,
  txtLast: text,
  txtUse: text,
  txtMaxTip: text,
  btnOK: ButtonBig,
});
