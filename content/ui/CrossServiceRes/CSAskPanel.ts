// Asks whether the player goes on fighting between servers.
import { ButtonBig, ButtonSmall } from '../CommonRes';
import { actions, column, component, FILL, loader, mask, picture, SCREEN, stack, text } from '../form';

/**
 * Lays a picture and a panel of parchment over a mask that fills the screen. The picture ends at
 * 780 and the panel begins at 740, so they overlap by 40. The description takes what height the
 * name and the buttons leave in the column.
 */
export const CSAskPanel = component(
  'q7331v',
  { bgMask: mask, imgLoader: loader, txtName: text, txtDesc: text, btnOK: ButtonBig, btnExit: ButtonSmall },
  (m) =>
    stack(
      SCREEN,
      m.bgMask(FILL),
      m.imgLoader({ w: 420, h: 560, top: 220 }),
      stack(
        { w: 690, h: 330, top: 740 },
        picture('CommonRes/panel')(FILL),
        column(
          { left: 44, right: 44, top: 36, bottom: 40, gap: 12 },
          m.txtName({ style: 'heading', size: 30 }),
          m.txtDesc({ lines: 3, grow: true }),
          actions(m.btnExit({ w: 230, purpose: 'other' }), m.btnOK({ w: 230, purpose: 'main' })),
        ),
      ),
    ),
);
