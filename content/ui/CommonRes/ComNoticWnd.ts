// The news of the game.
import { component, dialog, text } from '../form';
import { CommonWindow } from './frames';
import { ComText } from './labels';

/**
 * Stacks a centred title, the news and a time note in a window 1040 high, where the news grows
 * into the height that the other two leave.
 */
export const ComNoticWnd = component(
  'z1yt96',
  {
    comText: ComText,
    comWindow: CommonWindow,
    noticTitle: text,
    timeTip: text,
  },

  (m) =>
    dialog(
      { h: 1040, frame: m.comWindow },
      m.noticTitle({ style: 'heading', at: 'center' }),
      m.comText({ grow: true, align: 'fill', w: 590, h: 200 }),
      m.timeTip({ style: 'small', at: 'center' }),
    ),
);
