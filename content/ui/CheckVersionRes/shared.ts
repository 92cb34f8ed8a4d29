// Parts of the update's windows. They look like the shared ones, but come before those are there.
import { bar, button, component, FILL, loader, own, pages, picture, stack, text, title } from '../form';

/** Only agrees and refuses, so two colours are enough. */
export const VersionButton = button(
  'z5rlhr',
  { ButtonColor: pages('red', 'yellow', 'blue', 'green') },
  ({ ButtonColor }) =>
    stack(
      { w: 256, h: 76 },
      picture('CheckVersionRes/button3')({ ...FILL, by: ButtonColor.pictures('CheckVersionRes/button', 2) }),
      title({ style: 'button', at: 'center', ...FILL, left: 16, right: 16 }),
    ),
);

/**
 * Has no pages of its own; VersionPanel hides it from outside.
 */
export const VersionClose = button('vcl3se', {}, () =>
  stack({ w: 68, h: 68 }, picture('CheckVersionRes/close')(FILL)),
);

/**
 * The panel picture starts 24 down, so the title picture, 72 high, stands out above it by 24 and
 * covers 48 of it. The member title is renamed to heading here because title is also an imported
 * function.
 */
export const VersionPanel = component(
  'muo3ie',
  { ShowWhiteBg: pages('no', 'yes'), HideCloseBtn: pages('no', 'yes'), closeBtn: VersionClose, title: text },
  ({ HideCloseBtn, closeBtn, title: heading }) =>
    stack(
      { w: 690, h: 440 },
      picture('CheckVersionRes/panel')({ ...FILL, top: 24 }),
      picture('CheckVersionRes/title')({ w: 440, top: 0, h: 72 }),
      heading({ style: 'title', at: 'center', w: 300, top: 14 }),
      closeBtn({ right: -6, top: 6, show: HideCloseBtn('no') }),
    ),
);

/**
 * Sets no url, so the picture has to come from whoever uses it.
 */
export const VersionBackground = component('t5wmtg', { bgLoader: loader }, ({ bgLoader }) =>
  stack({ w: 750, h: 1334 }, bgLoader(FILL)),
);

/**
 * own() marks the gold picture as the part named 'bar'. With 5 free on each side it's 550 by 24
 * within the frame. The label follows it and stays readable above the gold.
 */
export const VersionBar = bar('rlvjdk', { label: text }, ({ label }) =>
  stack(
    { w: 560, h: 34 },
    picture('CheckVersionRes/barBack')(FILL),
    own('bar', picture('CheckVersionRes/barGold'))({ left: 5, right: 5, top: 5, bottom: 5 }),
    label({ style: 'light', size: 22, at: 'center', ...FILL }),
  ),
);
