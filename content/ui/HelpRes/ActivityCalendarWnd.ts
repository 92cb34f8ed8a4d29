// The calendar of a week: what goes on each day, small things and large ones.
import { TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  row,
  SCENE,
  sheetPage,
  stack,
  tabs,
  text,
} from '../form';
import { CalendarCell } from './CalendarCell';

/**
 * The two tab buttons turn the pages of `acType`, yet no part here is shown or hidden by that
 * state. The four texts and the one list stand on both pages, so what tells `daily` from `large`
 * has to be put into them whenever the page turns. In the header the words end 300 short of the
 * right edge, which leaves that side of the picture clear.
 */
export const ActivityCalendarWnd = component(
  'p336la',
  {
    acType: pages('daily', 'large'),
    loadBg: loader,
    loadTitle: loader,
    dailyTabBtn: TabButton,
    largeTabBtn: TabButton,
    desStr: text,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    list: list(CalendarCell),
  },
  (m) =>
    sheetPage(
      stack(
        { h: 200 },
        m.loadBg({ ...FILL, ...SCENE }),
        row(
          { left: 24, right: 300, gap: GAP.near },
          m.loadTitle({ w: 84, h: 84 }),
          column({ grow: true }, m.desStr({ style: 'title' }), m.desStr_2({ style: 'light', lines: 2 })),
        ),
      ),
      tabs(m.acType, m.dailyTabBtn, m.largeTabBtn),
      row(
        m.desStr_3({ style: 'small', grow: true }),
        m.desStr_4({ style: 'small', at: 'right', grow: true }),
      ),
      listPanel(m.list, { selection: 'none' }),
    ),
);
