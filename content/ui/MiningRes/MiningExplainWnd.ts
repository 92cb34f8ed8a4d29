// How likely what is to be found.
import { CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, loader, mask, pages, row, stack, text } from '../form';

/**
 * The number has a fixed width of 160 and is set to the right, so the figures line up from row to
 * row. The name gets 574 - 48 - 160 - 12 = 354.
 */
export const ChanceCell = component(
  'ukwe6',
  { IndexType: pages(2), cellBg: loader, nameLabel: text, numLabel: text },
  (m) =>
    stack(
      { w: 574, h: 72 },
      m.cellBg({ ...FILL, url: 'ui://CommonRes/dark', fill: 'none' }),
      row(
        { ...FILL, left: 24, right: 24, gap: 12 },
        m.nameLabel({ style: 'light', size: 24, grow: true }),
        m.numLabel({ style: 'number', at: 'right', w: 160 }),
      ),
    ),
);

/**
 * No text for an empty list is given, so the window expects rows. Each takes 72 + 4 = 76.
 */
export const MiningExplainWnd = component(
  'ukwe5',
  { bgMask: mask, titleBg: CommonWindow, numList: list(ChanceCell) },
  (m) => dialog({ h: 800, frame: m.titleBg, behind: m.bgMask }, listPanel(m.numList, { gap: 4 })),
);
