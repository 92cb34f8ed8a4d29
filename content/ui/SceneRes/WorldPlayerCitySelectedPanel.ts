// Stays while the player chooses a city on the map.
import { ButtonBig } from '../CommonRes';
import { component, FILL, picture, row, SCREEN, stack, text } from '../form';

/**
 * Spans the screen but draws just one bar, 110 high and 60 above the bottom edge, with a hint of
 * up to two lines and the button to cancel. It declares no mask.
 */
export const WorldPlayerCitySelectedPanel = component(
  'mgkoko',
  { txtTip: text, btnCancel: ButtonBig },
  ({ txtTip, btnCancel }) =>
    stack(
      SCREEN,
      stack(
        { left: 20, right: 20, bottom: 60, h: 110 },
        picture('CommonRes/dark')(FILL),
        row(
          { ...FILL, left: 24, right: 16, gap: 16 },
          txtTip({ style: 'light', size: 26, lines: 2, middle: true, grow: true, h: 90 }),
          btnCancel(),
        ),
      ),
    ),
);
