// What a purchase over the channel's other way of payment brings on top.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  picture,
  row,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

const REWARDS = {
  layout: 'grid',
  columns: 5,
  gap: 20,
  h: 104,
  w: 620,
  rowsAt: 'center',
  selection: 'none',
} as const;

export const OtherRechargeWnd = component(
  'tjnn1x',
  {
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
      stack(
        { w: 690, h: 860 },
        picture('CommonRes/panel')({ ...FILL, top: 24 }),
        picture('CommonRes/title')({ w: 460, top: 0, h: 72 }),
        m.titleStr({ style: 'title', at: 'center', w: 340, top: 14 }),
        m.btnClose({ right: -6, top: 6 }),
        column(
          { left: 34, right: 34, top: 88, bottom: 40, gap: GAP.near },
          m.loadBg({ h: 260, align: 'fill', ...SCENE }),
          m.desStr({ style: 'heading', at: 'center' }),
          row({ h: 110, justify: 'center' }, m.list(REWARDS)),
          m.desStr_2({ style: 'heading', at: 'center' }),
          row({ h: 110, justify: 'center' }, m.list_2(REWARDS)),
          row({ h: 80, justify: 'center' }, m.btn({ w: 280, purpose: 'main' })),
        ),
      ),
    ),
);
