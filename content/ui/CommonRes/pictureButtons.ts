// Buttons that are a picture with a name.
import { button, column, FILL, loader, pages, picture, row, stack, text, title } from '../form';
import { RED_DOT } from './carved';
import { ComRedDot } from './labels';

/** At the bottom of a full-screen window. */
export const BottomBtn = button(
  'sj5w6g',
  { ShowRedDot: RED_DOT, buttonImgType: pages(5), desStr: text, iconStr: loader, redDot: ComRedDot },
  ({ ShowRedDot, desStr, iconStr, redDot }) =>
    stack(
      { w: 124, h: 124 },
      picture('CommonRes/dark')(FILL),
      iconStr({ w: 72, h: 72, top: 12 }),
      desStr({ style: 'light', at: 'center', left: 4, right: 4, bottom: 8 }),
      redDot({ right: -4, top: -4, show: ShowRedDot('on') }),
    ),
);

/** A function of the alliance: a picture, its name and the time that is left. */
export const FunctionBtn = button(
  'or1xmz',
  { btnImg: pages(13), bgImg: loader, iconNameStr: loader, nameStr: text, redDot: ComRedDot, timeStr: text },
  ({ bgImg, iconNameStr, nameStr, redDot, timeStr }) =>
    stack(
      { w: 338, h: 116 },
      picture('CommonRes/row')(FILL),
      bgImg({ ...FILL, left: 8, right: 8, top: 8, bottom: 8 }),
      row(
        { ...FILL, left: 16, right: 16, gap: 12 },
        iconNameStr({ w: 84, h: 84 }),
        column(
          { grow: true, pad: [14, 0] },
          nameStr({ style: 'heading', size: 26, lines: 2, middle: true, h: 0, grow: true }),
          timeStr({ style: 'small' }),
        ),
      ),
      redDot({ right: 2, top: 2 }),
    ),
);

/**
 * The loader starts with a url, so the red packet shows without any code setting it, unlike the
 * loaders of the other buttons here. Code can still load another picture through loadIcon.
 */
export const TipsRedBagBtn = button('s65q14yjn', { loadIcon: loader }, ({ loadIcon }) =>
  stack({ w: 120, h: 150 }, loadIcon({ ...FILL, url: 'ui://CommonRes/redPacket' })),
);
/**
 * The loaded picture covers the whole ground and the title lies above both, so the name stays in
 * front whatever is loaded. WxBtnMainCell counts on the size: its dark part is 214 - 64 = 150
 * wide, and 15 + 120 + 15 centres the button in it, as 16 + 64 + 16 does in the height of 96.
 */
export const WxBtn = button('e4qf1', { loadIcon: loader }, ({ loadIcon }) =>
  stack(
    { w: 120, h: 64 },
    picture('CommonRes/button2')(FILL),
    loadIcon(FILL),
    title({ style: 'button', size: 22, at: 'center', ...FILL, left: 8, right: 8 }),
  ),
);
