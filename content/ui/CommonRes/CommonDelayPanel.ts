// Keeps taps away while the game waits for an answer.
import { component, mask, picture, stack } from '../form';

export const CommonDelayPanel = component(
  'jb9odw',
  { bgMask: mask },

  ({ bgMask }) =>
    stack({ w: 750, h: 1334 }, bgMask({ fillAlpha: 0.35 }), picture('CommonRes/spinner')({ centred: true })),
);
