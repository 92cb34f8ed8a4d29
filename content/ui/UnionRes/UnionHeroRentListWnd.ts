// The heroes whom members lend each other.
import { ButtonBig, ComHeroRentCell, CommonFullScreenWnd, RuleButton, TabButton } from '../CommonRes';
import { component, emptyText, fullScreen, GAP, list, listPanel, onSilk, pages, row, text } from '../form';

/**
 * Puts a sideways list of tabs over one list of heroes, and a footer with rules, a number and a
 * button below. The tabs are list items with single selection, not pages, so their number comes
 * from the data, and choosing one means filling the shared list again and setting hasAny.
 */
export const UnionHeroRentListWnd = component(
  'noz0jw',
  {
    hasAny: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    ruleBtn: RuleButton,
    tabList: list(TabButton),
    list: list(ComHeroRentCell),
    rentBtn: ButtonBig,
    rentNumStr: text,
    txtNone: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      m.tabList({ layout: 'row', h: 66, gap: GAP.tight, selection: 'single' }),
      listPanel(m.list, {}, emptyText(m.txtNone, m.hasAny('no'))),
      row(
        { h: 84, gap: GAP.near },
        m.ruleBtn,
        m.rentNumStr({ style: 'light', size: 24, grow: true }),
        m.rentBtn,
      ),
    ),
);
