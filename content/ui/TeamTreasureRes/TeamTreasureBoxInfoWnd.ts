// What may be in the chests of a treasure: one for who finds it, one for exploring, one for digging.
import { ComItemIcon, CommonWindow, TabButton } from '../CommonRes';
import { column, component, dialog, GAP, list, listPanel, pages, row, text } from '../form';
import { TeamTreasureMaxBtn } from './shared';

export const TeamTreasureBoxInfoWnd = component(
  'osodnj',
  {
    tabType: pages(3),
    comWindow: CommonWindow,
    boxBtn: TeamTreasureMaxBtn,
    desStr: text,
    desStr_2: text,
    tabList: list(TabButton),
    list: list(ComItemIcon),
  },
  (m) =>
    dialog(
      { h: 780, frame: m.comWindow },
      m.tabList({ layout: 'row', h: 66, gap: GAP.tight, selection: 'single' }),
      row(
        { h: 180, gap: GAP.near },
        m.boxBtn,
        column({ grow: true, justify: 'center' }, m.desStr({ lines: 5, middle: true })),
      ),
      m.desStr_2({ style: 'heading', size: 24, at: 'center' }),
      listPanel(m.list, { layout: 'flow', gap: 16, rowsAt: 'center', selection: 'none' }),
    ),
);
