// The power that has grown, over everything else, but for titles: between those of the screen and those of dialogs.
import { component, FILL, picture, place, stack, text } from '../form';

export const PromotePowerWnd = component(
  'qoo1ac',
  { animationGroup: place, powerStr: text },

  (m) =>
    stack(
      { w: 440, h: 420 },
      stack(
        { w: 440, h: 72, top: 70 },
        picture('CommonRes/ribbon')(FILL),
        m.animationGroup(FILL),
        picture('CommonRes/power')({ left: 96, top: 14, w: 44, h: 44 }),
        m.powerStr({ style: 'title', size: 44, left: 148, right: 40, h: 72 }),
      ),
    ),
);
