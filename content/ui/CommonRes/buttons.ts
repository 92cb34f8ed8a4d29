// Buttons that do something.
import { button, FILL, loader, pages, picture, stack, title } from '../form';
import { COLOURS, caption, carved, RED_DOT } from './carved';
import { ComRedDot } from './labels';

export const ButtonBig = button(
  'kqaxcy',
  { ButtonColor: pages(...COLOURS), ShowRedDot: RED_DOT, bgImage: loader },
  ({ ButtonColor, ShowRedDot, bgImage }) =>
    carved(
      220,
      76,
      ButtonColor,
      bgImage(FILL),
      caption(),
      ComRedDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
);

export const ButtonBigExtend = button(
  'p8zp9s',
  { ButtonColor: pages(...COLOURS), ShowRedDot: RED_DOT },
  ({ ButtonColor, ShowRedDot }) =>
    carved(300, 80, ButtonColor, caption(), ComRedDot({ right: -6, top: -6, show: ShowRedDot('on') })),
);

export const ButtonSmall = button('kli7ic', { ButtonColor: pages(...COLOURS).from(2) }, ({ ButtonColor }) =>
  carved(
    164,
    66,
    ButtonColor,
    title({ style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 }),
  ),
);

export const ButtonBg = button('bdzsjr', {}, () => carved(220, 76, 2, caption()));
export const ButtonBgSmall = button('f2ei9t', {}, () => carved(164, 66, 2, caption()));
export const ButtonRightOrErroy = button('osms7s', { type: pages('right', 'wrong') }, ({ type }) =>
  stack(
    { w: 68, h: 68 },
    picture('CommonRes/add')({ ...FILL, show: type('right') }),
    picture('CommonRes/close')({ ...FILL, show: type('wrong') }),
  ),
);
export const BtnTap = button('r7f15z', {}, () =>
  stack({ w: 200, h: 64 }, title({ style: 'light', at: 'center', ...FILL })),
);
export const BtnTime = button('tpxnel', {}, () => carved(164, 66, 3, caption()));
