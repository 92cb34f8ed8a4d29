// Shared progress bars and sliders.
import {
  type Box,
  bar,
  component,
  FILL,
  own,
  type Part,
  pages,
  picture,
  row,
  slider,
  stack,
  text,
} from '../form';
import { BtnAdd, RoundButton } from './signs';

/** A groove with something bright in it. */
const groove = (w: number, h: number, colour: string, ...parts: Part[]): Box =>
  stack(
    { w, h },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture(`CommonRes/${colour}`))({ left: 4, right: 4, top: 4, bottom: 4 }),
    ...parts,
  );

const number = { style: 'number', size: 28, at: 'center' } as const;
const caption = { style: 'light', size: 22, at: 'center', ...FILL } as const;

export const CommGreenBar = bar('dl904u', { titleStr: text }, ({ titleStr }) =>
  groove(360, 32, 'barGreen', titleStr(caption)),
);

export const CommProgressBar = bar(
  'op7z8i',
  { Color: pages('gold', 'green', 'red', 'blue'), titleStr: text },
  ({ titleStr }) => groove(360, 32, 'barGold', titleStr(caption)),
);

/** Empties towards the right. */
export const CommReverseProgressBar = bar(
  'prcg43',
  { titleStr: text },
  ({ titleStr }) => groove(360, 32, 'barBlue', titleStr(caption)),
  { bar: { fill: 'left' } },
);

/** The number stands on a plate over the bar. */
export const NumSlider = slider(
  'txo2e8',
  { ShowTitle: pages('yes', 'no'), TitleWidth: pages('narrow', 'wide'), txtValue: text },
  ({ ShowTitle, TitleWidth, txtValue }) => {
    const plate = (w: number, width: ReturnType<typeof TitleWidth>): Box =>
      picture('CommonRes/dark')({ w, h: 44, top: 0, show: [ShowTitle('yes'), width] });
    return stack(
      { w: 360, h: 104 },
      plate(150, TitleWidth('narrow')),
      plate(260, TitleWidth('wide')),
      txtValue({ ...number, w: 240, top: 4, h: 36, show: ShowTitle('yes') }),
      picture('CommonRes/barBack')({ left: 0, right: 0, h: 28, bottom: 16 }),
      // The bar begins under the middle of the knob; this fills the groove up to there.
      picture('CommonRes/barGold')({ left: 4, w: 36, h: 20, bottom: 20 }),
      own('bar', picture('CommonRes/barGold'))({ left: 20, right: 20, h: 20, bottom: 20 }),
      own('knob', picture('CommonRes/knob'))({ left: 0, bottom: 2, h: 56, w: 56 }),
    );
  },
);

export const GroupSlider = component(
  'dfk3di',
  { btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider },
  ({ btnAdd, btnDel, slider }) =>
    row(
      { w: 560, gap: 8 },
      btnDel({ align: 'end' }),
      slider({ grow: true, w: 200 }),
      btnAdd({ align: 'end' }),
    ),
);

export const amountSlider = (id: string) =>
  component(
    id,
    { ShowTitle: pages('yes', 'no'), btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider, txtValue: text },
    ({ ShowTitle, btnAdd, btnDel, slider, txtValue }) =>
      stack(
        { w: 560, h: 104 },
        row(
          FILL,
          btnDel({ align: 'end' }),
          slider({ grow: true, w: 200, start: { ShowTitle: 1 } }),
          btnAdd({ align: 'end' }),
        ),
        picture('CommonRes/dark')({ w: 150, h: 44, top: 0, show: ShowTitle('yes') }),
        txtValue({ ...number, w: 140, top: 4, h: 36, show: ShowTitle('yes') }),
      ),
  );
export const GreenGroupSlider = amountSlider('qcw23v');
