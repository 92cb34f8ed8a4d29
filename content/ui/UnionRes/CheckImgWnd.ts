// The alliance's picture, as large as the screen allows.
import { ButtonBig } from '../CommonRes';
import { COLOR, component, drawing, loader, mask, pages, SCREEN, stack, text } from '../form';

/**
 * Shows one picture over a dark mask, or a dark plate with a text when there is none. Plate and
 * picture have the same edges, so the picture takes exactly the plate's place. The button depends
 * on isShow, not on hasPicture; it ends 190 above the bottom, 50 clear of the picture's edge at
 * 240.
 */
export const CheckImgWnd = component(
  's2vb1qy',
  {
    isShow: pages('no', 'yes'),
    hasPicture: pages('no', 'yes'),
    bgMask: mask,
    loadIcon: loader,
    btn: ButtonBig,
    desStr_2: text,
    desStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask({ fillAlpha: 0.85 }),
      m.desStr({ style: 'title', at: 'center', left: 60, right: 60, top: 90 }),
      drawing({
        left: 75,
        right: 75,
        top: 170,
        bottom: 240,
        radius: 12,
        fill: COLOR.night,
        fillAlpha: 0.6,
        show: m.hasPicture('no'),
        untouchable: true,
      }),
      m.loadIcon({ left: 75, right: 75, top: 170, bottom: 240 }),
      m.desStr_2({
        style: 'light',
        size: 28,
        at: 'center',
        lines: 2,
        middle: true,
        left: 100,
        right: 100,
        show: m.hasPicture('no'),
      }),
      m.btn({ bottom: 110, w: 300, h: 80, purpose: 'main', show: m.isShow('yes') }),
    ),
);
