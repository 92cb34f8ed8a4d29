// The announcement: a letter from the palace.
import { column, component, FILL, picture, row, stack, text } from '../form';
import { CommonWindow, INSIDE } from './shared';

export const ComText = component(
  'ech129',
  { desStr: text },
  ({ desStr }) =>
    stack({ w: 530, h: 500 }, desStr({ left: 0, right: 0, top: 0, lines: 10, autoSize: 'height' })),
  { overflow: 'scroll', scroll: 'y' },
);

export const NoticWnd = component(
  'fzz88w',
  { comWindow: CommonWindow, comText: ComText, noticTitle: text, timeTip: text },
  ({ comWindow, comText, noticTitle, timeTip }) =>
    stack(
      { w: 750, h: 1334 },
      stack(
        { w: 670, h: 860 },
        comWindow({ ...FILL, start: { ShowWhiteBg: 1 } }),
        column(
          { ...INSIDE, left: 60, right: 60, top: 104, bottom: 56, gap: 14 },
          stack(
            { h: 52 },
            picture('CommonRes/ribbon')(FILL),
            noticTitle({ style: 'title', size: 28, at: 'center', ...FILL }),
          ),
          comText({ grow: true }),
          row(timeTip({ style: 'small', size: 22, at: 'right', grow: true })),
        ),
      ),
    ),
);
