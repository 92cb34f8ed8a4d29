// NoticWnd and the parts that only it uses.
import { component, text } from '../form';
import { CommonWindow } from './shared';

export const ComText = component('ech129', { desStr: text });

export const NoticWnd = component('fzz88w', {
  comWindow: CommonWindow,
  comText: ComText,
  noticTitle: text,
  timeTip: text,
});
