// The game hall: which games can be played today, and what plays cost and win.
import { BtnAdd, ButtonSmall, CommonFullScreenWnd, ComRedDot } from '../CommonRes';
import {
  button,
  column,
  component,
  drawing,
  FILL,
  GAP,
  list,
  loader,
  onSilk,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

const CARD = { w: 694, h: 250 } as const;

export const GameHallCell = button(
  'hrxx3',
  {
    ShowRedDot: pages('no', 'yes'),
    IsActivited: pages('closed', 'open'),
    imgLoader: loader,
    redDot: ComRedDot,
    txtName: text,
    txtDesc: text,
  },
  (m) =>
    stack(
      CARD,
      m.imgLoader({ ...FILL, turns: true, by: m.IsActivited.changes({ grayed: [0] }) }),
      column(
        { left: 34, w: 350, top: 30, bottom: 30, gap: GAP.near, justify: 'center' },
        m.txtName({ style: 'title', size: 38 }),
        m.txtDesc({ style: 'light', size: 24, lines: 3 }),
      ),
      drawing({ ...FILL, fill: 0x0e1622, fillAlpha: 0.35, radius: 18, show: m.IsActivited('closed') }),
      m.redDot({ right: 4, top: 4, w: 44, h: 44, start: { RedDotType: 1 }, show: m.ShowRedDot('yes') }),
    ),
);

export const GameHallMainWnd = component(
  'hrxx0',
  {
    comPanel: CommonFullScreenWnd,
    lstGames: list(GameHallCell),
    btnAdd: BtnAdd,
    btnShop: ButtonSmall,
    loadIcon: loader,
    txtCount: text,
    hasResValue: text,
  },
  (m) =>
    stack(
      SCREEN,
      onSilk(m.comPanel)(FILL),
      column(
        { left: 28, right: 28, top: 360, bottom: 24, gap: GAP.near },
        m.lstGames({ grow: true, gap: 20, selection: 'none' }),
        stack(
          { h: 96 },
          picture('CommonRes/dark')(FILL),
          row(
            { ...FILL, left: 24, right: 20, gap: GAP.near },
            m.txtCount({ style: 'number', size: 22, w: 236, lines: 2, middle: true }),
            m.btnAdd,
            m.loadIcon({ w: 52, h: 52 }),
            m.hasResValue({ style: 'number', grow: true }),
            m.btnShop({ w: 150 }),
          ),
        ),
      ),
    ),
);
