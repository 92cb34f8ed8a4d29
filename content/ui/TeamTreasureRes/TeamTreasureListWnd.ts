// The treasures of an alliance: those that are being explored, and those that are dug out.
import { ButtonSmall, CommonWindow, TabButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows treasures as rows of one list, under tabs that switch which ones are meant. A row has
 * three columns below its title: picture with position, the facts, and the button with the
 * distance text. The outer columns are fixed at 120 and 170, and the inner width is 574 - 20 - 20
 * = 534, so the middle one gets the remaining 244 less the two gaps. Longer facts must fit there.
 */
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
    btn: ButtonSmall,
  },
  (m) =>
    stack(
      { w: 574, h: 216 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 20, right: 20, top: 14, bottom: 16, gap: GAP.tight },
        m.titleStr({ style: 'heading', size: 26 }),
        row(
          { grow: true, gap: GAP.near },
          column(
            { w: 120, justify: 'between' },
            m.loadIcon({ w: 120, h: 100 }),
            m.posStr({ style: 'small', at: 'center' }),
          ),
          column(
            { grow: true, gap: 2, justify: 'center', closes: true },
            m.typeStr({ style: 'small' }),
            m.savaValue({ size: 22, lines: 2, middle: true }),
            m.txtToday({ style: 'small' }),
          ),
          column(
            { w: 170, gap: GAP.tight, justify: 'center', closes: true },
            m.btn({ w: 170, purpose: 'main', align: 'center' }),
            m.juliStr({ style: 'small', at: 'center' }),
          ),
        ),
      ),
    ),
);

/**
 * Both tabs share the one list, and no part here depends on tabType, so a change of tab shows only
 * through other rows. noDateStr is the text for an empty list.
 */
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
