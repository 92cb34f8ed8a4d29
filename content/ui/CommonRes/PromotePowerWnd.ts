// The power that has grown, over everything else.
import { component, FILL, picture, place, stack, text } from '../form';

export const PromotePowerWnd = component(
  'qoo1ac',
  { animationGroup: place, powerStr: text },

  (m) =>
    stack(
      { w: 500, h: 120 },
      picture('CommonRes/ribbon')(FILL),
      m.animationGroup({ w: 10, h: 10 }),
      m.powerStr({ style: 'title', size: 48, at: 'center', left: 60, right: 60 }),
    ),
);
