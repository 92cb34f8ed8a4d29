// SoundSetWnd.
import { CommonWindow, GroupSlider, SwithBtn } from '../CommonRes';
import { component, text } from '../form';

export const SoundSetWnd = component('st7r66', {
  comWindow: CommonWindow,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  desStr_5: text,
  musicBtn: SwithBtn,
  soundBtn: SwithBtn,
  musicSlider: GroupSlider,
  soundSlider: GroupSlider,
});
