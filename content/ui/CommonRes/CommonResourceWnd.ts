// How much there is of the four resources, and what gives more.
import { column, component, FILL, fullScreen, list, loader, pages, picture, row, stack, text } from '../form';
import { CommonFullScreenWnd } from './frames';
import { CommResourceLine } from './itemRows';
import { RuleButton } from './signs';
import { TabButton } from './tabs';

/**
 * Fills the screen with four tabs, a head with the amounts of one resource, and a list of what
 * gives more. PageIndex marks the tab, with pages counted from 0, so btnPage1 is page 0 and
 * btnPage4 page 3. Nothing else in the layout depends on the page: the head and the list are the
 * same parts for all four, so a change of tab has to come with new content for them.
 */
export const CommonResourceWnd = component(
  'h54s5q',
  {
    PageIndex: pages(4),
    btnInfo: RuleButton,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    comPanel: CommonFullScreenWnd,
    imgLoader: loader,
    lstItem: list(CommResourceLine),
    txtNormal: text,
    txtSafe: text,
    txtTotal: text,
  },

  (m) =>
    fullScreen(
      m.comPanel,
      row(
        { gap: 6 },
        ...[m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4].map((tab, page) =>
          tab({ grow: true, w: 80, tab: m.PageIndex(page) }),
        ),
      ),
      stack(
        { h: 156 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 16, right: 16, gap: 16 },
          m.imgLoader({ w: 190, h: 110 }),
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.txtTotal({ style: 'heading' }),
            m.txtSafe,
            m.txtNormal,
          ),
          m.btnInfo,
        ),
      ),
      m.lstItem({ grow: true, rowsAt: 'center', selection: 'none' }),
    ),
);
