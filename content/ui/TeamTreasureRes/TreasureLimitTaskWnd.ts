// Where a used map leads, and how long the treasure is still there.
import { ButtonSmall, CloseButton } from '../CommonRes';
import { actions, component, FILL, framed, loader, mask, picture, SCENE, SCREEN, stack, text } from '../form';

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
        { h: 760, title: m.titleStr, close: m.closeBtn },
        stack(
          { h: 270 },
          m.loadBg({ ...FILL, ...SCENE }),
          stack(
            { w: 300, h: 60, bottom: 14 },
            picture('CommonRes/dark')(FILL),
            m.loadTimeBg({ w: 44, h: 44, left: 24 }),
            m.timeStr({ style: 'number', size: 30, at: 'center', ...FILL, left: 70, right: 20 }),
          ),
        ),
        m.desStr({ lines: 6, at: 'center', middle: true }),
        actions(m.miningBtn({ w: 260, purpose: 'main' })),
      ),
    ),
);
