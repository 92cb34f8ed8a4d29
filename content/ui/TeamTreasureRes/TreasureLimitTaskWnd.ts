// Where a used map leads, and how long the treasure is still there.
import { ButtonSmall, CloseButton } from '../CommonRes';
import { actions, component, FILL, framed, loader, mask, picture, SCENE, SCREEN, stack, text } from '../form';

/**
 * Shows a place and a countdown in a framed panel over a mask, with one main button to go on. The
 * mask comes first so that the panel lies over it. The time stands on a dark plate in front of its
 * own background; of the plate's 260, 220 are left for the digits.
 */
export const TreasureLimitTaskWnd = component(
  's1bqa',
  {
    bgMask: mask,
    loadBg: loader,
    loadTimeBg: loader,
    closeBtn: CloseButton,
    miningBtn: ButtonSmall,
    timeStr: text,
    titleStr: text,
    desStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      framed(
        { h: 910, title: m.titleStr, close: m.closeBtn },
        stack({ h: 250 }, m.loadBg({ ...FILL, ...SCENE })),
        stack(
          { h: 206 },
          m.loadTimeBg({ ...FILL, ...SCENE }),
          stack(
            { w: 260, h: 60 },
            picture('CommonRes/dark')(FILL),
            m.timeStr({ style: 'number', size: 30, at: 'center', ...FILL, left: 20, right: 20 }),
          ),
        ),
        m.desStr({ lines: 5, at: 'center', middle: true }),
        actions(m.miningBtn({ w: 260, purpose: 'main' })),
      ),
    ),
);
