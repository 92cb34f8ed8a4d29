// Gifts for logins, as a page of the hub and as the window of the supply house's daily gifts.
import { ComAwardGetCell, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import { component, FILL, list, listPanel, loader, pages, SCREEN, sheetPage, stack, text } from '../form';
import { poster } from './poster';

export const TotalLoginCell = component(
  'gn22d',
  {
    tabType: pages('hub', 'supplies'),
    loadBg: loader,
    list: list(ComAwardGetCell),
    ruleBtn: RuleButton,
    timeStr_0: text,
    timeStr_1: text,
  },
  (m) =>
    sheetPage(
      poster(
        { picture: m.loadBg, rules: m.ruleBtn },
        m.timeStr_0({ style: 'light' }),
        m.timeStr_1({ style: 'number' }),
      ),
      listPanel(m.list),
    ),
);

/** The hub's tabs, which the window doesn't have. */
const TABS = 88;

export const DailySignInWnd = component(
  'fontra',
  { comWindow: CommonFullScreenWnd, totalLoginCell: TotalLoginCell },
  (m) => stack(SCREEN, m.comWindow(FILL), m.totalLoginCell({ ...FILL, top: -TABS })),
);
