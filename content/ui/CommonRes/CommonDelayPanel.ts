// Keeps taps away while the game waits for an answer.
import { component, mask, movie, picture, stack } from '../form';

/**
 * Covers the whole 750 by 1334 screen with a mask and turns a spinner on a dark plate in its
 * middle.
 */
export const CommonDelayPanel = component(
  'jb9odw',
  { bgMask: mask, movWaiting: movie },

  ({ bgMask, movWaiting }) => {
    // Held in a constant because the stack places this box and the movie turns the very same one.
    // A turn from 0 to 360 ends where it began, so repeating it shows no jump.
    const spinner = picture('CommonRes/spinner')({ centred: true });
    return stack(
      { w: 750, h: 1334 },
      bgMask({ fillAlpha: 0.35 }),
      picture('CommonRes/dark')({ w: 140, h: 140, alpha: 0.85 }),
      spinner,
      movWaiting({ at: 0, lasts: 1000, box: spinner, property: 'rotation', from: 0, to: 360 }),
    );
  },
);
