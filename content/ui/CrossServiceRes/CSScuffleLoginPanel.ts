// Greets who comes to the war between servers.
import { ButtonBig } from '../CommonRes';
import { column, component, FILL, loader, mask, picture, SCREEN, stack, text } from '../form';

/**
 * Greets with a picture, a heading, a text and one button, below each other on a panel over a full
 * mask. The column is inset by 30 at both sides of 700, which leaves just the 640 that the picture
 * needs.
 */
export const CSScuffleLoginPanel = component(
  'jxebe',
  { bgMask: mask, imgLoader: loader, txtName: text, txtDesc: text, btnOK: ButtonBig },
  ({ bgMask, imgLoader, txtName, txtDesc, btnOK }) =>
    stack(
      SCREEN,
      bgMask(FILL),
      stack(
        { w: 700, h: 740 },
        picture('CommonRes/panel')(FILL),
        column(
          { left: 30, right: 30, top: 30, bottom: 40, gap: 12 },
          imgLoader({ w: 640, h: 380 }),
          txtName({ style: 'heading', size: 36, at: 'center', h: 52 }),
          txtDesc({ at: 'center', middle: true, lines: 3, grow: true }),
          btnOK({ align: 'center' }),
        ),
      ),
    ),
);
