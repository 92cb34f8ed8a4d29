// A message with one button.
import { column, component, FILL, mask, stack, text } from '../form';
import { ButtonBig, CommonWindow, INSIDE } from './shared';

/**
 * The mask comes first in the stack, so it lies behind the window. The message grows and centres
 * its text in the space it gets, which holds the button at the bottom of the column however short
 * the message is.
 */
export const LoginTip = component(
  'ytjton',
  { bgMask: mask, comPanel: CommonWindow, btnSure: ButtonBig, des: text },
  ({ bgMask, comPanel, btnSure, des }) =>
    stack(
      { w: 750, h: 1334 },
      bgMask,
      stack(
        { w: 650, h: 420 },
        comPanel(FILL),
        column(
          { ...INSIDE, gap: 16 },
          des({ size: 28, lines: 4, at: 'center', middle: true, grow: true, lineSpacing: 10 }),
          btnSure({ align: 'center' }),
        ),
      ),
    ),
);
