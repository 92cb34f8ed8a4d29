// Which troops a hero leads, in a note. A tap anywhere closes it.
import { component, FILL, mask, picture, stack, text } from '../form';

export const HeroArmTypeNote = component('jg8voa', { desStr: text }, ({ desStr }) =>
  stack(
    { w: 400, h: 120 },
    picture('CommonRes/sheet')(FILL),
    desStr({ ...FILL, left: 24, right: 24, top: 14, bottom: 14, lines: 3, at: 'center', middle: true }),
  ),
);

export const HeroArmTypeDesTipPanel = component(
  'jg8voo',
  { sprMask: mask, note: HeroArmTypeNote },
  ({ sprMask, note }) => stack({ w: 750, h: 1334 }, sprMask({ fillAlpha: 0 }), note),
);
