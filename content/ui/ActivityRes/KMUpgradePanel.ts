// Buys the golden rewards of the king's manual.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, loader, mask, picture, SCENE, stack, text } from '../form';

/**
 * Shows one offer in a window: a picture, a heading of up to two lines, a text of up to six lines
 * on a sunken ground, and a single pay button. It has no pages, so nothing here changes with
 * state.
 */
export const KMUpgradePanel = component(
  'efa1iy',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    adImage: loader,
    desStr: text,
    txtInfo: text,
    buyBtn: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack({ h: 180 }, m.adImage({ ...FILL, ...SCENE })),
      m.desStr({ style: 'heading', size: 26, at: 'center', lines: 2, middle: true }),
      stack(
        { h: 200 },
        picture('CommonRes/well')(FILL),
        m.txtInfo({ style: 'body', lines: 6, middle: true, ...FILL, left: 30, right: 30 }),
      ),
      actions(m.buyBtn({ w: 300, purpose: 'pay' })),
    ),
);
