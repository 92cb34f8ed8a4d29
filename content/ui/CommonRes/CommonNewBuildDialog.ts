// Presents a new building on its pedestal.
import { component, FILL, loader, mask, picture, stack, text } from '../form';

/**
 * Sets a building with its title, name and description on a darkened screen, at fixed places. The
 * pictures and texts over the mask are untouchable, so that a tap on them doesn't stop there but
 * can reach the mask; a new part needs the same flag. The order in the stack matters: imgBuild
 * comes after bgLoader2 and overlaps it, as it reaches down to 820 and bgLoader2 begins at 670.
 */
export const CommonNewBuildDialog = component(
  'osv7lv',
  {
    bgLoader1: loader,
    bgLoader2: loader,
    bgLoader3: loader,
    bgMask: mask,
    desStr: text,
    imgBuild: loader,
    txtDesc: text,
    txtName: text,
    txtTitle: text,
  },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.bgMask({ fillAlpha: 0.85 }),
      m.bgLoader1({ w: 700, h: 700, top: 230, untouchable: true }),
      m.bgLoader3({ w: 220, h: 127, top: 150, untouchable: true }),
      m.txtTitle({ style: 'title', at: 'center', left: 60, right: 60, top: 286, untouchable: true }),
      m.bgLoader2({ w: 520, h: 170, top: 670, untouchable: true }),
      m.imgBuild({ w: 560, h: 500, top: 320, centred: true, untouchable: true }),
      stack(
        { left: 40, right: 40, top: 870, h: 220 },
        picture('CommonRes/curtain')({ ...FILL, untouchable: true }),
        m.txtName({
          style: 'number',
          size: 30,
          at: 'center',
          left: 30,
          right: 30,
          top: 22,
          untouchable: true,
        }),
        m.txtDesc({
          style: 'light',
          lines: 4,
          at: 'center',
          left: 40,
          right: 40,
          top: 74,
          h: 124,
          untouchable: true,
        }),
      ),
      m.desStr({
        style: 'light',
        size: 24,
        at: 'center',
        left: 60,
        right: 60,
        bottom: 190,
        untouchable: true,
      }),
    ),
);
