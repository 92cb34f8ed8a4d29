// Gifts for the time that the player is online today.
import { ButtonBig, CloseButton, ComItemIcon, ComRedDot, taken } from '../CommonRes';
import {
  always,
  component,
  FILL,
  framed,
  inPanel,
  list,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * The effect's place is a mere point, 2 by 2, and comes first so that it lies behind the icon. The
 * mark for a taken gift has the same top as the icon and covers it. isGet and showRed don't depend
 * on each other: a gift that has been taken needs its red dot switched off separately.
 */
export const OnlineAwardCell = component(
  's2vt4',
  {
    isGet: pages('no', 'yes'),
    showRed: pages('no', 'yes'),
    itemIcon: ComItemIcon,
    loadArmature: place,
    redDot: ComRedDot,
    itemName: text,
  },
  (m) =>
    stack(
      { w: 140, h: 160 },
      m.loadArmature({ w: 2, h: 2, top: 56 }),
      m.itemIcon({ top: 4 }),
      taken({ top: 4, show: m.isGet('yes') }),
      m.redDot({ right: 10, top: 0, show: m.showRed('yes') }),
      m.itemName({
        style: 'light',
        size: 22,
        at: 'center',
        lines: 2,
        markup: true,
        left: 0,
        right: 0,
        top: 112,
        h: 46,
      }),
    ),
);

export const OnlineGiftLine = component(
  'avg913',
  { cell_1: OnlineAwardCell, cell_2: OnlineAwardCell, cell_3: OnlineAwardCell, cell_4: OnlineAwardCell },
  (m) => row({ gap: 0 }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/**
 * The list's panel grows into the height left between the picture (190) and the button's row (76),
 * so a change to either resizes the list.
 */
export const OnlineGiftWnd = component(
  'f2da0',
  {
    bgMask: mask,
    onlineBtn: ButtonBig,
    loadBg: loader,
    list: list(OnlineGiftLine),
    closeBtn: CloseButton,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      framed(
        { h: 780, title: always('@gift.online'), close: m.closeBtn },
        m.loadBg({ h: 190, align: 'fill', ...SCENE }),
        stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), inPanel(m.list, { gap: 4 })),
        row({ h: 76, justify: 'center' }, m.onlineBtn({ purpose: 'claim' })),
      ),
    ),
);
