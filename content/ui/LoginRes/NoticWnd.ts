// The announcement: a letter from the palace.
import { component, dialog, FILL, picture, stack, text } from '../form';
import { CommonWindow } from './shared';

/**
 * The text takes its height from its content and may outgrow the 500 of the stack; scrolling along
 * y then makes the rest reachable. Both settings are needed together.
 */
export const ComText = component(
  'ech129',
  { desStr: text },
  ({ desStr }) =>
    stack({ w: 530, h: 500 }, desStr({ left: 0, right: 0, top: 0, lines: 10, autoSize: 'height' })),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * The letter's text grows between the ribbon and the time, so a long notice scrolls inside and the
 * dialog keeps its 860.
 */
export const NoticWnd = component(
  'fzz88w',
  { comWindow: CommonWindow, comText: ComText, noticTitle: text, timeTip: text },
  ({ comWindow, comText, noticTitle, timeTip }) =>
    dialog(
      {
        w: 670,
        h: 860,
        gap: 14,
        inside: { left: 60, right: 60, top: 104, bottom: 56 },
        // A function, because the window needs more than the place it is given: page 1 of
        // ShowWhiteBg is 'yes', which brings out the sheet in CommonWindow. Dropping the spread
        // would lose the place.
        frame: (place) => comWindow({ ...place, start: { ShowWhiteBg: 1 } }),
      },
      stack(
        { h: 52 },
        picture('CommonRes/ribbon')(FILL),
        noticTitle({ style: 'title', size: 28, at: 'center', ...FILL }),
      ),
      comText({ align: 'fill', grow: true }),
      timeTip({ style: 'small', at: 'right' }),
    ),
);
