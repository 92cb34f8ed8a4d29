// A notice of features that have opened.
import { component, list, loader, mask, picture, stack, text } from '../form';

export const FunOpenCell = component('gwxi2', { desStr: text, loadIcon: loader }, (m) =>
  stack(
    { w: 190, h: 180 },
    m.loadIcon({ w: 120, h: 120, left: 35, top: 0 }),
    m.desStr({ style: 'light', lines: 2, at: 'center', left: 0, right: 0, bottom: 0, h: 56 }),
  ),
);

export const FunOpenWnd = component('gwxi5', { sprMask: mask, list: list(FunOpenCell) }, (m) =>
  stack(
    { w: 750, h: 1334 },
    m.sprMask,
    stack(
      { left: 0, right: 0, h: 460, top: 420 },
      picture('CommonRes/curtain')({ left: 0, right: 0, top: 0, bottom: 0 }),
      m.list({ layout: 'flow', w: 630, h: 380, top: 40, gap: 20, rowsAt: 'center', selection: 'none' }),
    ),
  ),
);
