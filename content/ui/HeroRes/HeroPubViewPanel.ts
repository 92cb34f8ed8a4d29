// What a pub can bring.
import { CMTitleLabel, ComAwardIcon, CommonWindow } from '../CommonRes';
import { column, component, dialog, list, pages, stack } from '../form';

/**
 * Four columns with three gaps of 42 leave 464 of the 590, or 116 for each icon. followHeight
 * names the list by a string, so renaming lstHeros means changing it there too.
 */
export const HeroPubViewAwardCell = component(
  'qly8on',
  { Type: pages(5), titleCell: CMTitleLabel, lstHeros: list(ComAwardIcon) },
  (m) =>
    column(
      { w: 590, gap: 12 },
      m.titleCell({ align: 'center' }),
      m.lstHeros({ layout: 'grid', columns: 4, h: 172, gap: 42, rowGap: 8, selection: 'none' }),
    ),
  { followHeight: 'lstHeros' },
);

/** The groups scroll together; code places them below each other. */
export const HeroPubViewAwardList = component(
  'un6pps',
  { comHeros: HeroPubViewAwardCell, comFragment: HeroPubViewAwardCell, comItem: HeroPubViewAwardCell },
  (m) =>
    stack(
      { w: 590, h: 800 },
      m.comHeros({ left: 0, top: 0 }),
      m.comFragment({ left: 0, top: 240 }),
      m.comItem({ left: 0, top: 480 }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

/**
 * The list grows into the height that the 960 high dialog leaves, rather than keeping its own 800,
 * and what does not fit is reached by scrolling.
 */
export const HeroPubViewPanel = component(
  'hcld1h',
  { comPanel: CommonWindow, ViewAward: HeroPubViewAwardList },
  (m) => dialog({ h: 960, frame: m.comPanel }, m.ViewAward({ grow: true, align: 'center' })),
);
