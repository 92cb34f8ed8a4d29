// Gifts for the first seven days with a login.
import { CloseButton, RuleButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  loader,
  mask,
  picture,
  row,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';
import { ServerDayGiftCell } from './others';

export const ServerDayGiftWnd = component(
  'lou97',
  {
    bgMask: mask,
    imgBg: loader,
    btnClose: CloseButton,
    gift_1: ServerDayGiftCell,
    gift_2: ServerDayGiftCell,
    gift_3: ServerDayGiftCell,
    gift_4: ServerDayGiftCell,
    gift_5: ServerDayGiftCell,
    gift_6: ServerDayGiftCell,
    gift_7: ServerDayGiftCell,
    btnRule: RuleButton,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      stack(
        { w: 690, h: 770 },
        picture('CommonRes/panel')({ ...FILL, top: 24 }),
        picture('CommonRes/title')({ w: 440, top: 0, h: 72 }),
        text({ text: '@gift.logins', style: 'title', at: 'center', w: 320, top: 14 }),
        m.btnClose({ right: -6, top: 6 }),
        m.btnRule({ left: -6, top: 6 }),
        column(
          { left: 34, right: 34, top: 88, bottom: 44, gap: GAP.near },
          m.imgBg({ h: 200, align: 'fill', ...SCENE }),
          row({ gap: GAP.near, justify: 'center' }, m.gift_1, m.gift_2, m.gift_3, m.gift_4),
          row({ gap: GAP.near, justify: 'center' }, m.gift_5, m.gift_6, m.gift_7),
        ),
      ),
    ),
);
