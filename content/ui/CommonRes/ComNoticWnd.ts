// ComNoticWnd.
import { component, text } from '../form';
import { CommonWindow } from './frames';
import { ComText } from './labels';

export const ComNoticWnd = component('z1yt96', {
  comText: ComText,
  comWindow: CommonWindow,
  noticTitle: text,
  timeTip: text,
});
