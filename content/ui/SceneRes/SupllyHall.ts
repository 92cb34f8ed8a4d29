// The supply house: what it gives now and then, and the doors to the daily gifts.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import { component, FILL, fullScreen, list, loader, picture, stack, text } from '../form';

/**
 * Fills a screen with a list of large cards, each with a picture, a title, a few items and a
 * button to enter. The order in a card matters: the shade lies over the picture and under both
 * texts, and its 108 from 8 reach to 116, past the second text, which ends at 104.
 */
export const SupllyCell = component(
  'rmjejm',
  { imgLoader: loader, txtTitle: text, txtAbout: text, lstItems: list(ComItemIcon), btnEnter: ButtonBig },
  (m) =>
    stack(
      { w: 694, h: 576 },
      picture('CommonRes/well')(FILL),
      m.imgLoader({ left: 8, right: 8, top: 8, bottom: 8, fill: 'width' }),
      picture('CommonRes/shade')({ left: 8, right: 8, top: 8, h: 108 }),
      m.txtTitle({ style: 'title', left: 30, right: 30, top: 18 }),
      m.txtAbout({ style: 'light', size: 24, left: 30, right: 30, top: 68, h: 36 }),
      m.lstItems({ left: 30, w: 390, bottom: 24, h: 100, layout: 'row', gap: 10, selection: 'none' }),
      m.btnEnter({ right: 26, bottom: 24 }),
    ),
);

/**
 * The list takes all the height the frame leaves. Cells are not selectable; each has its own
 * btnEnter.
 */
export const SupllyHall = component(
  'd6pfwd',
  { comPanel: CommonFullScreenWnd, lstActity: list(SupllyCell) },
  (m) => fullScreen(m.comPanel, m.lstActity({ grow: true, gap: 14, selection: 'none' })),
);
