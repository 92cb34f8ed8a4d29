// An offer of its own: the gift of the day, or the next leap gift.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import {
  component,
  FILL,
  framed,
  list,
  loader,
  mask,
  pages,
  place,
  row,
  SCENE,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';
import { BtnBuy_2 } from './FirstRechargeWnd';

export const LeapGiftWnd = component(
  'wa7l1t',
  {
    titleBg: pages(3),
    loadTitleBg: spare(loader),
    ButtonType: pages('pay', 'claim'),
    bgMask: mask,
    loadBg: loader,
    loadIcon: loader,
    loadArmture: place,
    btnClose: CloseButton,
    btnGet: ButtonBig,
    btnPay: BtnBuy_2,
    list: list(ComItemIcon),
    txtTitle: text,
    desStr: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      framed(
        { h: 800, title: m.txtTitle, close: m.btnClose },
        stack(
          { h: 300 },
          m.loadBg({ ...FILL, ...SCENE }),
          m.loadArmture({ w: 2, h: 2, left: 70, top: 70 }),
          m.loadIcon({ w: 96, h: 96, left: 24, top: 24 }),
        ),
        m.desStr({ style: 'heading', size: 24, at: 'center' }),
        row(
          { h: 176, justify: 'center' },
          m.list({
            layout: 'grid',
            columns: 4,
            gap: 52,
            h: 170,
            w: 620,
            rowsAt: 'center',
            selection: 'none',
          }),
        ),
        row(
          { h: 96, justify: 'center' },
          stack(
            { w: 340, h: 96 },
            m.btnPay({ ...FILL, show: m.ButtonType('pay') }),
            m.btnGet({ ...FILL, purpose: 'claim', show: m.ButtonType('claim') }),
          ),
        ),
      ),
    ),
);
