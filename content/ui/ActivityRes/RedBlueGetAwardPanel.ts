// The prize of both colours flies together before it's handed over.
import { component, FILL, mask, movie, place, SCREEN, stack } from '../form';
import { RedBlueAwardIcon } from './shared';

/**
 * Slides two icons towards each other over a mask, 191 each in 420, then fades the left one in 60
 * more.
 */
export const RedBlueGetAwardPanel = component(
  'a24ns9',
  { bgMask: mask, rightIcon: RedBlueAwardIcon, leftIcon: RedBlueAwardIcon, comEffect: place, movDone: movie },
  (m) => {
    // Kept in a variable because the movie needs this same box.
    const left = m.leftIcon({ left: 0 });
    // Starts on page 1 of Type. Its movement counts from its place at the right, hence 0 to -191.
    const right = m.rightIcon({ right: 0, start: { Type: 1 } });
    return stack(
      SCREEN,
      m.bgMask(FILL),
      stack({ w: 510, top: 600 }, left, right),
      m.comEffect({ w: 2, h: 2 }),
      m.movDone(
        { box: left, property: 'x', at: 0, lasts: 420, from: 0, to: 191, ease: 'cubicIn' },
        { box: right, property: 'x', at: 0, lasts: 420, from: 0, to: -191, ease: 'cubicIn' },
        { box: left, property: 'alpha', at: 420, lasts: 60, from: 1, to: 0 },
      ),
    );
  },
);
