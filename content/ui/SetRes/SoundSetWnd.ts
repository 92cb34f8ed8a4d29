// SoundSetWnd: music and sounds.
import { CommonWindow, GroupSlider, SwithBtn } from '../CommonRes';
import { component, dialog, text } from '../form';
import { sound } from './rows';

/**
 * Puts the same two blocks as the sound group of DisplaySetWnd straight into a dialog, without a
 * headline or a group. Each `sound` call yields two rows, so four rows stand above the closing
 * small text.
 */
export const SoundSetWnd = component(
  'st7r66',
  {
    comWindow: CommonWindow,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    desStr_5: text,
    musicBtn: SwithBtn,
    soundBtn: SwithBtn,
    musicSlider: GroupSlider,
    soundSlider: GroupSlider,
  },
  (m) =>
    dialog(
      { frame: m.comWindow },
      ...sound(m.desStr_1, m.musicBtn, m.desStr_2, m.musicSlider),
      ...sound(m.desStr_3, m.soundBtn, m.desStr_4, m.soundSlider),
      m.desStr_5({ style: 'small', at: 'center' }),
    ),
);
