// DisplaySetWnd: how the city is drawn, and how it sounds.
import { CommonWindow, GroupSlider, SwithBtn } from '../CommonRes';
import { column, component, dialog, group, mask, spare, text } from '../form';
import { headline, setting, sound } from './rows';

/**
 * Builds a settings window from three groups: switches for the city's look, one for the frame, and
 * music and sounds. The numbers of the labels do not follow the rows: desStr_2 names btnFrame,
 * while desStr_3 and desStr_4 name btnUnitLevel and btnFastDrag, so pair them by the calls below
 * and not by counting. `sound` returns two parts, the switch row and the volume row, and has to be
 * spread into the column. The three labels declared with `spare` have no place in the layout.
 */
export const DisplaySetWnd = component(
  'i3nb1',
  {
    desStr_5: spare(text),
    desStr_11: spare(text),
    desStr_14: spare(text),
    bgMask: mask,
    comWindow: CommonWindow,
    musicBtn: SwithBtn,
    soundBtn: SwithBtn,
    musicSlider: GroupSlider,
    soundSlider: GroupSlider,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    desStr_10: text,
    desStr_13: text,
    desStr_20: text,
    desStr_21: text,
    desStr_22: text,
    desStr_23: text,
    desStr_24: text,
    desStr_25: text,
    souncGroup: group,
    btnFrame: SwithBtn,
    frameGroup: group,
    btnTileVisible: SwithBtn,
    btnUnitLevel: SwithBtn,
    btnFastDrag: SwithBtn,
    btnSLGModel: SwithBtn,
    btnViewName: SwithBtn,
    displayGroup: group,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.displayGroup(
        column(
          { gap: 4 },
          headline(m.desStr_0),
          setting(m.desStr_1, m.btnTileVisible()),
          setting(m.desStr_3, m.btnUnitLevel()),
          setting(m.desStr_4, m.btnFastDrag()),
          setting(m.desStr_10, m.btnViewName()),
          setting(m.desStr_13, m.btnSLGModel()),
        ),
      ),
      m.frameGroup(column(setting(m.desStr_2, m.btnFrame()))),
      m.souncGroup(
        column(
          { gap: 4 },
          headline(m.desStr_20),
          ...sound(m.desStr_21, m.musicBtn, m.desStr_22, m.musicSlider),
          ...sound(m.desStr_23, m.soundBtn, m.desStr_24, m.soundSlider),
          m.desStr_25({ style: 'small', at: 'center' }),
        ),
      ),
    ),
);
