// Gifts for the first seven days with a login.
import { CloseButton, RuleButton } from '../CommonRes';
import { always, component, framed, GAP, loader, mask, row, SCENE, SCREEN, stack } from '../form';
import { ServerDayGiftCell } from './others';

/**
 * The seven days are separate members and not a list, so another day needs a new member and a
 * place in a row. They are split into four and three because seven cells would be 7 * 140 = 980
 * wide, before any gaps.
 */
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
      framed(
        { h: 770, title: always('@gift.logins'), close: m.btnClose, over: [m.btnRule({ left: -6, top: 6 })] },
        m.imgBg({ h: 200, align: 'fill', ...SCENE }),
        row({ gap: GAP.near, justify: 'center' }, m.gift_1, m.gift_2, m.gift_3, m.gift_4),
        row({ gap: GAP.near, justify: 'center' }, m.gift_5, m.gift_6, m.gift_7),
      ),
    ),
);
