// AddSpeedInfoPanel.
import { CommonWindow } from '../CommonRes';
import { component, mask, text } from '../form';

export const AddSpeedInfoPanel = component('kkiq1b', {
  bgMask: mask,
  comWindow: CommonWindow,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  txtType4: text,
  txtType3: text,
  txtType2: text,
  txtType1: text,
});
