// Shared progress bars and sliders.
import { bar, component, pages, slider, text } from '../form';
import { BtnAdd, RoundButton } from './buttons';

export const CommGreenBar = bar('dl904u', { titleStr: text });

export const CommProgressBar = bar('op7z8i', { Color: pages(4), titleStr: text });

export const CommReverseProgressBar = bar('prcg43', { titleStr: text });

export const NumSlider = slider('txo2e8');

export const GreenGroupSlider = component('qcw23v', {
  ShowTitle: pages(2),
  btnAdd: BtnAdd,
  btnDel: RoundButton,
  slider: NumSlider,
  txtValue: text,
});

export const GroupSlider = component('dfk3di', { btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider });
