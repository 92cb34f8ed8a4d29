// Announces features that have just opened.
import { COLOR, component, drawing, FILL, list, loader, picture, stack, text } from '../form';
import { CommonFunOpenUnlockCell } from './awardRows';
import { ButtonBig } from './buttons';

/**
 * Darkens the screen and lays a band 520 high across it, with a list of the opened features and a
 * tip at its foot. The picture imgBg starts 130 above the band and is 180 high, so it ends at 50,
 * clear of the list that begins at 62. The list ends at 462 and leaves 58 for the tip.
 */
export const CommonFunOpenUnlockPanel = component(
  'n8bqns',
  { btnOK: ButtonBig, imgBg: loader, lstFunOpen: list(CommonFunOpenUnlockCell), txtTip: text },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      drawing({ ...FILL, fill: COLOR.night, fillAlpha: 0.78 }),
      stack(
        { left: 0, right: 0, h: 520, top: 390 },
        picture('CommonRes/curtain')(FILL),
        m.imgBg({ w: 180, h: 180, top: -130 }),
        m.lstFunOpen({
          layout: 'flow',
          w: 630,
          h: 400,
          top: 62,
          gap: 20,
          rowsAt: 'center',
          selection: 'none',
        }),
        m.txtTip({ style: 'light', size: 24, at: 'center', left: 40, right: 40, bottom: 18 }),
      ),
      m.btnOK({ bottom: 240 }),
    ),
);
