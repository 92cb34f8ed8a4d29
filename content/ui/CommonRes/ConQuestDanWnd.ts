// A word in a bubble, with an arrow to what it's about.
import { component, FILL, loader, mask, picture, stack, text } from '../form';

export const ConQuestDanWnd = component('yxz8tp', { desStr: text, jianIcon: loader, sprMask: mask }, (m) =>
  stack(
    { w: 750, h: 1334 },
    m.sprMask({ fillAlpha: 0 }),
    stack(
      { w: 420, h: 130 },
      picture('CommonRes/sheet')(FILL),
      m.desStr({ ...FILL, left: 20, right: 20, top: 12, bottom: 12, lines: 3, at: 'center', middle: true }),
    ),
    m.jianIcon({ w: 36, h: 36, top: 728, rotation: 90, url: 'ui://CommonRes/arrow' }),
  ),
);
