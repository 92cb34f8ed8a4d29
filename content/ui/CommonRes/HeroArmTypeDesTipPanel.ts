// Which troops a hero leads, in a note. A tap anywhere closes it.
import { component, FILL, loader, mask, picture, stack, text } from '../form';

export const HeroArmTypeDesTipPanel = component(
  'jg8voo',
  { bgDesc: loader, desStr: text, sprMask: mask },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0 }),
      stack(
        { w: 460, h: 150 },
        picture('CommonRes/sheet')(FILL),
        m.bgDesc(FILL),
        m.desStr({ ...FILL, left: 24, right: 24, top: 14, bottom: 14, lines: 4, at: 'center', middle: true }),
      ),
    ),
);
