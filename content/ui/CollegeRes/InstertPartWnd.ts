// Puts a part into an army's gear, exchanges it or takes it out.
import { ButtonSmall, CMTitleLabel, CommonWindow, ComPartIcon } from '../CommonRes';
import { column, component, dialog, FILL, list, pages, picture, row, stack, text } from '../form';

/**
 * Two of these cells with the gap of 10 between them make 602, the width of the row when a part is
 * exchanged. The title and the box of the icon have fixed heights, so the names of two cells side
 * by side stand at the same level.
 */
export const PartInfoCell = component(
  'mbex5n',
  { comIcon: ComPartIcon, titleCell: CMTitleLabel, txtName: text, txtDesc: text },
  (m) =>
    stack(
      { w: 296, h: 300 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 14, right: 14, top: 10, bottom: 16, gap: 8 },
        m.titleCell({ h: 44 }),
        stack({ h: 106 }, m.comIcon),
        m.txtName({ style: 'heading', size: 24, at: 'center' }),
        m.txtDesc({ style: 'small', at: 'center', lines: 3, middle: true }),
      ),
    ),
);

/**
 * IsExchange turns the window from putting in to exchanging: 'no' shows partCurrent and btnInsert,
 * 'yes' adds partNext and replaces btnInsert with btnRemove and btnExchange. HiddenList is
 * independent of it and swaps the grid of parts for a fixed text in the same hollow, so the
 * buttons below keep their place. Whoever fills partList has to set HiddenList as well, for an
 * empty list does not bring up the text by itself.
 */
export const InstertPartWnd = component(
  'gt6aly',
  {
    IsExchange: pages('no', 'yes'),
    HiddenList: pages('no', 'yes'),
    comPanel: CommonWindow,
    partCurrent: PartInfoCell,
    partNext: PartInfoCell,
    partList: list(ComPartIcon),
    txtDesc: text,
    btnInsert: ButtonSmall,
    btnExchange: ButtonSmall,
    btnRemove: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comPanel },
      row({ gap: 10, justify: 'center' }, m.partCurrent, m.partNext({ show: m.IsExchange('yes') })),
      m.txtDesc({ style: 'small', at: 'center', lines: 2, middle: true }),
      stack(
        { grow: true, h: 300 },
        picture('CommonRes/nightPanel')(FILL),
        m.partList({
          left: 20,
          right: 20,
          top: 18,
          bottom: 14,
          show: m.HiddenList('no'),
          layout: 'grid',
          columns: 4,
          gap: 38,
          rowGap: 66,
          selection: 'none',
          rowsAt: 'center',
        }),
        text({ text: '@20849', style: 'light', size: 24, at: 'center', show: m.HiddenList('yes') }),
      ),
      row(
        { gap: 24, justify: 'center', h: 76 },
        m.btnInsert({ w: 220, purpose: 'main', show: m.IsExchange('no') }),
        m.btnRemove({ w: 220, show: m.IsExchange('yes') }),
        m.btnExchange({ w: 220, purpose: 'main', show: m.IsExchange('yes') }),
      ),
    ),
);
