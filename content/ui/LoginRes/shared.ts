// Parts that several windows of LoginRes use. They look like the shared ones, whose pictures they take.
import { button, component, FILL, loader, pages, picture, stack, text, title } from '../form';

/** Where a dialog's own parts can stand. */
export const INSIDE = { left: 44, right: 44, top: 92, bottom: 44 } as const;

/**
 * The size of 220 by 76 is only a starting point, which callers such as LoginWnd replace; the
 * parts are all laid out from FILL and so follow. bgImage lies over the coloured picture and under
 * the title.
 */
export const ButtonBig = button(
  'paxj2t',
  { ButtonColor: pages('red', 'yellow', 'blue', 'green'), showIcon: pages('no', 'yes'), bgImage: loader },
  ({ ButtonColor, bgImage }) =>
    stack(
      { w: 220, h: 76 },
      picture('CommonRes/button0')({ ...FILL, by: ButtonColor.pictures('CommonRes/button') }),
      bgImage(FILL),
      title({ style: 'button', at: 'center', ...FILL, left: 16, right: 16 }),
    ),
);

/**
 * Has no members to bind, so whoever holds the button decides what a press does.
 */
export const CloseButton = button('fclvyw', {}, () =>
  stack({ w: 68, h: 68 }, picture('CommonRes/close')(FILL)),
);

/**
 * The member title is renamed to heading because title is already the imported helper. The close
 * button is tied to the page 'no' of HideCloseBtn, so choosing 'yes' removes it. As in
 * serverPicker, the panel begins 24 down and the title picture overlaps it.
 */
export const CommonWindow = component(
  'g21y1m',
  {
    ShowWhiteBg: pages('no', 'yes'),
    LongWhiteBg: pages(2),
    HideCloseBtn: pages('no', 'yes'),
    closeBtn: CloseButton,
    title: text,
  },
  ({ ShowWhiteBg, HideCloseBtn, closeBtn, title: heading }) =>
    stack(
      { w: 650, h: 520 },
      picture('CommonRes/panel')({ ...FILL, top: 24 }),
      picture('CommonRes/sheet')({ left: 28, right: 28, top: 80, bottom: 32, show: ShowWhiteBg('yes') }),
      picture('CommonRes/title')({ w: 400, top: 0, h: 72 }),
      heading({ style: 'title', at: 'center', w: 270, top: 14 }),
      closeBtn({ right: -6, top: 6, show: HideCloseBtn('no') }),
    ),
);
