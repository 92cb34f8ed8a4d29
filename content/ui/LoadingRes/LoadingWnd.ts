// The loading screen: the city at dusk, a bar, and a line that tells what goes on.
import { bar, component, FILL, loader, mask, own, picture, stack, text } from '../form';

export const LoadingBar = bar('xjbata', {}, () =>
  stack(
    { w: 560, h: 30 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture('CommonRes/barGold'))({ left: 5, right: 5, top: 5, bottom: 5 }),
  ),
);

export const LoadingWnd = component(
  'op375',
  { bgMask: mask, bgLoader: loader, imgFirst: loader, comBar: LoadingBar, txtDesc: text },
  ({ bgMask, bgLoader, imgFirst, comBar, txtDesc }) =>
    stack(
      { w: 750, h: 1334 },
      bgMask,
      bgLoader({ ...FILL, fill: 'cover' }),
      imgFirst({ top: 150, w: 520, h: 260 }),
      txtDesc({ style: 'light', size: 26, at: 'center', w: 600, bottom: 170 }),
      comBar({ bottom: 120 }),
    ),
);
