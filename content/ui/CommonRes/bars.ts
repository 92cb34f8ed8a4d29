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
import { BtnAdd, RoundButton } from './buttons';

/** A groove with something bright in it. */
const groove = (w: number, h: number, colour: string, ...parts: Part[]): Box =>
  stack(
    { w, h },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture(`CommonRes/${colour}`))({ left: 4, right: 4, top: 4, bottom: 4 }),
    ...parts,
  );

const caption = { style: 'light', size: 20, at: 'center', ...FILL } as const;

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

export const NumSlider = slider('txo2e8', {}, () =>
  stack(
    { w: 360, h: 64 },
    picture('CommonRes/barBack')({ left: 0, right: 0, h: 28 }),
    own('bar', picture('CommonRes/barGold'))({ left: 20, right: 20, h: 20 }),
    own('knob', picture('CommonRes/knob'))({ left: 0 }),
  ),
);

export const GroupSlider = component(
  'dfk3di',
  { btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider },
  ({ btnAdd, btnDel, slider }) => row({ w: 520, gap: 8 }, btnDel, slider({ grow: true, w: 200 }), btnAdd),
);

export const GreenGroupSlider = component(
  'qcw23v',
  { ShowTitle: pages('no', 'yes'), btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider, txtValue: text },
  ({ ShowTitle, btnAdd, btnDel, slider, txtValue }) =>
    stack(
      { w: 520, h: 96 },
      txtValue({ style: 'heading', at: 'center', left: 0, right: 0, top: 0, show: ShowTitle('yes') }),
      row({ left: 0, right: 0, bottom: 0, gap: 8 }, btnDel, slider({ grow: true, w: 200 }), btnAdd),
    ),
);
