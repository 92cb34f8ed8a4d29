// What loads, over the city at dusk.
import { component, FILL, pages, picture, stack, text } from '../form';
import { VersionBackground, VersionBar } from './shared';

/**
 * Shows the progress of loading, then a single line while starting. The shade, the bar and the
 * texts above and below it belong to 'loading', desStr_2 to 'starting'. The line and the bar would
 * overlap, at 120 and 126 from the bottom, if both pages showed at once.
 */
const line = { style: 'light', size: 24, at: 'center', w: 660 } as const;

export const CheckVersionWnd = component(
  'r12ppu',
  {
    type: pages('loading', 'starting'),
    comBg: VersionBackground,
    desStr: text,
    desStr_2: text,
    desStr_3: text,
    progressBar: VersionBar,
  },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.comBg(FILL),
      picture('CheckVersionRes/shade')({ left: 0, right: 0, bottom: 0, h: 260, show: m.type('loading') }),
      m.desStr({ ...line, bottom: 178, show: m.type('loading') }),
      m.progressBar({ bottom: 126, show: m.type('loading') }),
      m.desStr_3({ ...line, bottom: 74, show: m.type('loading') }),
      m.desStr_2({ ...line, bottom: 120, show: m.type('starting') }),
    ),
);
