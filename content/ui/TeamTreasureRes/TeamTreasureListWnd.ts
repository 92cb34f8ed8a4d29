// The treasures of an alliance: those that are being explored, and those that are dug out.
import { ButtonBig, CommonWindow, TabButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  row,
  strip,
  text,
} from '../form';

export const TeamTreasureListCell = component(
  'hb7fy2',
  {
    loadIcon: loader,
    titleStr: text,
    typeStr: text,
    savaValue: text,
    juliStr: text,
    posStr: text,
    txtToday: text,
    btn: ButtonBig,
  },
  (m) =>
    strip(
      {
        ...{ w: 574, h: 232, title: m.titleStr },
        picture: m.loadIcon({ w: 110, h: 110 }),
        end: column(
          { w: 160, gap: GAP.tight, justify: 'center' },
          m.posStr({ style: 'small', at: 'center' }),
          m.btn({ w: 160 }),
        ),
      },
      m.typeStr({ style: 'small' }),
      m.savaValue({ size: 22, lines: 2, middle: true }),
      row(m.juliStr({ style: 'small', grow: true })),
      m.txtToday({ style: 'small' }),
    ),
);

export const TeamTreasureListWnd = component(
  'sdgua8',
  {
    tabType: pages(2),
    comWindow: CommonWindow,
    tabList: list(TabButton),
    list: list(TeamTreasureListCell),
    noDateStr: text,
  },
  (m) =>
    dialog(
      { h: 1020, frame: m.comWindow },
      m.tabList({ layout: 'row', h: 66, gap: GAP.tight, selection: 'single' }),
      listPanel(m.list, { selection: 'none' }, emptyText(m.noDateStr)),
    ),
);
