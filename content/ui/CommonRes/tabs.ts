// Tabs, ticks and switches.
import { type Box, button, FILL, pages, picture, row, selected, stack, title } from '../form';
import { RED_DOT } from './carved';
import { ComRedDot } from './labels';

/**
 * Builds buttons that have two states. Tabs and ticks lay an "off" and an "on" picture in the same
 * place and let selected choose between them, while the switch follows a page of its own,
 * openState. Tabs get the mode 'radio' and ticks the mode 'check'; the switch sets no mode. A
 * tab's red dot depends on ShowRedDot alone, so it can be seen whether the tab is selected or not.
 */
function tab(id: string, w: number, size = 24) {
  return button(
    id,
    { ShowRedDot: RED_DOT, redDot: ComRedDot },
    ({ ShowRedDot, redDot }) =>
      stack(
        { w, h: 64 },
        picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
        picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
        title({ style: 'button', size, at: 'center', ...FILL, left: 10, right: 10 }),
        redDot({ right: 0, top: -4, show: ShowRedDot('on') }),
      ),
    { button: { mode: 'radio' } },
  );
}

/**
 * The title keeps 10 free at each side: 156 of these 176. Tabs that pass no size get 24.
 */
export const TabButton = tab('lx7ede', 176);
export const SecondTabButton = tab('r4qr9f', 200);
export const ThreeTabButton = tab('dphw7r', 200, 22);
export const DialogTabButton = tab('lf3cr5', 180, 22);
export const SubPageLightButton = tab('pa1uiu', 160, 22);
export const ExTabLabel_2 = tab('m0ao7b', 180, 22);

/**
 * Called anew for each tick, so that both buttons have pictures of their own.
 */
const box = (): Box =>
  stack(
    picture('CommonRes/checkOff')({ show: selected('no') }),
    picture('CommonRes/checkOn')({ show: selected('yes') }),
  );

const CHECKS = { button: { mode: 'check' } } as const;

export const CheckButton = button(
  'vixhr0',
  {},
  () => row({ gap: 10, w: 180, h: 64 }, box(), title({ grow: true })),
  CHECKS,
);
/** What it's for stands beside it. */
export const CheckButton_2 = button('prnjj8', {}, () => row({ w: 64, h: 64 }, box()), CHECKS);

/**
 * Pages count from 0, so 'on' is 0 and 'off' is 1. The change is keyed by that number: on page 0
 * the knob goes to x 58, y 8, otherwise it stays at left 6. Swapping the page names without the
 * key would put the knob on the wrong side.
 */
export const SwithBtn = button('vgkrpm', { openState: pages('on', 'off') }, ({ openState }) =>
  stack(
    { w: 112, h: 64 },
    picture('CommonRes/barBack')({ left: 4, right: 4, h: 48 }),
    picture('CommonRes/barGreen')({ left: 8, right: 8, h: 40, show: openState('on') }),
    picture('CommonRes/knob')({ left: 6, by: openState.changes({ xy: { 0: [58, 8] } }) }),
  ),
);
