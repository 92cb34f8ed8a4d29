// How much time all speed-ups of the bag save, by what they speed up.
import { CommonWindow, line } from '../CommonRes';
import { column, component, dialog, GAP, mask, picture, stack, text } from '../form';

export const AddSpeedInfoPanel = component(
  'kkiq1b',
  {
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
  },
  (m) => {
    // The names stand in the other order than the kinds.
    const kinds = [
      [m.desStr_3, m.txtType1],
      [m.desStr_2, m.txtType2],
      [m.desStr_1, m.txtType3],
      [m.desStr_0, m.txtType4],
    ] as const;
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 232 },
        picture('CommonRes/row')({ left: 0, right: 0, top: 0, bottom: 0 }),
        column(
          { left: 12, right: 12, top: 20, bottom: 20, gap: GAP.near },
          ...kinds.map(([name, value]) =>
            line(
              { align: 'fill' },
              name({ style: 'heading', size: 24, w: 220 }),
              value({ grow: true, at: 'right' }),
            ),
          ),
        ),
      ),
    );
  },
);
