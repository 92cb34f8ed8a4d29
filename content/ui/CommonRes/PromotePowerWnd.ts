// The power that has grown, over everything else.
import { component, FILL, picture, place, stack, text } from '../form';

export const PromotePowerWnd = component(
  'qoo1ac',
  { animationGroup: place, powerStr: text },

  (m) =>
    stack(
      { w: 640, h: 420 },
      stack(
        { w: 640, h: 84, top: 330 },
        picture('CommonRes/ribbon')(FILL),
        m.animationGroup(FILL),
        m.powerStr({ style: 'title', size: 48, at: 'center', middle: true, left: 0, right: 0, h: 84 }),
      ),
    ),
);
