// Feeds a divine beast.
import { BtnNext_2, ButtonBig, CommGreenBar, CommonFullScreenWnd } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  gap,
  list,
  loader,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
  title,
} from '../form';
import { AttribLine } from './shared';

export const BtnUseItem = button('hrzq1', { iconItem: loader, txtCount: text }, ({ iconItem, txtCount }) =>
  stack(
    { w: 204, h: 92 },
    picture('CommonRes/button0')(FILL),
    column(
      { ...FILL, left: 12, right: 12, top: 8, bottom: 8, justify: 'center' },
      title({ style: 'button', size: 22, at: 'center' }),
      row({ gap: 6, justify: 'center' }, iconItem({ w: 36, h: 36 }), txtCount({ style: 'number', w: 70 })),
    ),
  ),
);

export const GodBeastRaiseWnd = component(
  'glmw1d',
  {
    Model: pages('hungry', 'full'),
    comPanel: CommonFullScreenWnd,
    comEffBottom: place,
    imgHero: loader,
    comEffTop: place,
    btnNextPage: BtnNext_2,
    btnPrevPage: BtnNext_2,
    lstAttrib: list(AttribLine),
    btnFree: ButtonBig,
    btnOnce: BtnUseItem,
    btnTen: BtnUseItem,
    expBar: CommGreenBar,
    comSpace: place,
    txtName: text,
    txtLevel: text,
    txtFight: text,
    txtTipDesc: text,
    txtFreeDesc: text,
    txtItemCount: text,
    txtLastTime: text,
  },
  (m) => {
    const centre = { w: 2, h: 2, top: 240 } as const;
    const note = { style: 'small', grow: true, w: 200, at: 'center' } as const;
    return stack(
      SCREEN,
      m.comPanel(FILL),
      stack(
        { left: 0, right: 0, top: 110, bottom: 630 },
        m.comEffBottom(centre),
        m.imgHero({ w: 420, h: 420, top: 20 }),
        m.comEffTop(centre),
        stack(
          { w: 470, h: 92, bottom: 4 },
          picture('CommonRes/dark')(FILL),
          m.txtName({ style: 'number', size: 30, at: 'center', left: 20, right: 20, top: 8 }),
          m.txtFight({ style: 'light', at: 'center', left: 20, right: 20, bottom: 10 }),
        ),
        m.btnPrevPage({ left: 14, top: 220, start: { Arrow: 2 } }),
        m.btnNextPage({ right: 14, top: 220 }),
      ),
      stack(
        { left: 28, right: 28, bottom: 24, h: 590 },
        picture('CommonRes/sheet')(FILL),
        column(
          { ...FILL, left: 26, right: 26, top: 24, bottom: 22, gap: 10 },
          row(
            { h: 40, gap: 14 },
            m.txtLevel({ style: 'heading', w: 150, align: 'center' }),
            m.expBar({ grow: true, align: 'center' }),
          ),
          m.comSpace({ w: 2, h: 2, align: 'center' }),
          m.lstAttrib({ h: 150, gap: 4, selection: 'none' }),
          gap(),
          m.txtItemCount({ style: 'heading', size: 24, at: 'center' }),
          row({ h: 34 }, m.txtFreeDesc(note), m.txtLastTime(note)),
          m.txtTipDesc({ style: 'small', at: 'center' }),
          row(
            { h: 92, gap: 12, justify: 'center' },
            m.btnFree({ w: 204, h: 92, start: { ButtonColor: 2 } }),
            m.btnOnce,
            m.btnTen,
          ),
        ),
      ),
    );
  },
);
