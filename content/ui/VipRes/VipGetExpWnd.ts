// The VIP experience of the day.
import {
  column,
  component,
  drawing,
  FILL,
  GAP,
  loader,
  mask,
  movie,
  picture,
  row,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * Under a picture 300 high lie three centred rows, each a label and its value; the first two also
 * have an icon between them. The column starts at 340, which is 20 below the end of the picture at
 * 20 + 300 = 320, so a taller picture needs a lower column.
 */
export const VipGetExpCell = component(
  'ulfvy1y',
  {
    loadBg: loader,
    loadIcon: loader,
    expIcon: loader,
    expIcon_2: loader,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    curExp: text,
    loginDay: text,
    nextExp: text,
  },
  (m) => {
    // Keeps the three rows equally high and centred. The last one has no icon, and its label is
    // 300 wide instead of 180.
    const line = { gap: GAP.near, h: 48, justify: 'center' } as const;
    return stack(
      { w: 620, h: 620 },
      picture('CommonRes/panel')(FILL),
      m.loadBg({ left: 20, right: 20, top: 20, h: 300, ...SCENE }),
      m.loadIcon({ w: 96, h: 96, top: 70 }),
      column(
        { left: 50, right: 50, top: 340, gap: GAP.near },
        row(
          line,
          m.desStr_2({ style: 'heading', w: 180, at: 'right' }),
          m.expIcon({ w: 48, h: 48 }),
          m.curExp({ style: 'number', size: 36, w: 160 }),
        ),
        drawing({ h: 2, fill: 0x8d5a2b, fillAlpha: 0.4 }),
        row(
          line,
          m.desStr_3({ w: 180, at: 'right' }),
          m.expIcon_2({ w: 40, h: 40 }),
          m.nextExp({ style: 'number', w: 160 }),
        ),
        row(line, m.desStr_4({ w: 300, at: 'right' }), m.loginDay({ style: 'number', size: 28, w: 100 })),
      ),
    );
  },
);

export const VipGetExpWnd = component(
  '7v24y1p',
  { sprMask: mask, vipGetCell: VipGetExpCell, playMove: movie },
  (m) => {
    // Held in a variable because the box that's placed in the stack has to be the one that the
    // movements name.
    const cell = m.vipGetCell({ untouchable: true, centred: true });
    // The movements start together. Both scales share timing and ease, or the cell would look
    // squashed on its way from 0.6 to 1. It's opaque after 160, while it goes on growing until
    // 260.
    return stack(
      SCREEN,
      m.sprMask,
      cell,
      m.playMove(
        { box: cell, property: 'scaleX', at: 0, lasts: 260, from: 0.6, to: 1, ease: 'cubicOut' },
        { box: cell, property: 'scaleY', at: 0, lasts: 260, from: 0.6, to: 1, ease: 'cubicOut' },
        { box: cell, property: 'alpha', at: 0, lasts: 160, from: 0, to: 1 },
      ),
    );
  },
);
