// What a purchase over the channel's other way of payment brings on top.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import { component, framed, list, loader, mask, row, SCENE, SCREEN, spare, stack, text } from '../form';
import { REWARDS } from './FirstRechargeWnd';

export const OtherRechargeWnd = component(
  'tjnn1x',
  {
    titleStr_2: spare(text),
    loadIcon: spare(loader),
    bgMask: mask,
    loadBg: loader,
    btnClose: CloseButton,
    btn: ButtonBig,
    list_2: list(ComItemIcon),
    list: list(ComItemIcon),
    titleStr: text,
    desStr_2: text,
    desStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      framed(
        { h: 860, title: m.titleStr, close: m.btnClose },
        m.loadBg({ h: 260, align: 'fill', ...SCENE }),
        m.desStr({ style: 'heading', at: 'center' }),
        row({ h: 110, justify: 'center' }, m.list(REWARDS)),
        m.desStr_2({ style: 'heading', at: 'center' }),
        row({ h: 110, justify: 'center' }, m.list_2(REWARDS)),
        row({ h: 80, justify: 'center' }, m.btn({ w: 280, purpose: 'main' })),
      ),
    ),
);
