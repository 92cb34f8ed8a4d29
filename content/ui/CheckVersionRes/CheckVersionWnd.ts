// CheckVersionWnd and the parts that only it uses.
import { bar, component, pages, text } from '../form';

export const VersionBackground = component('t5wmtg');

export const VersionBar = bar('rlvjdk');

export const CheckVersionWnd = component('r12ppu', {
  type: pages(4),
  comBg: VersionBackground,
  desStr: text,
  desStr_2: text,
  desStr_3: text,
  progressBar: VersionBar,
});
