// What members keep in the alliance's warehouse.
import { ButtonSmall, CMTitleLabel, CommonWindow, RuleButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  GAP,
  inPanel,
  list,
  listPanel,
  loader,
  mask,
  pages,
  row,
  text,
} from '../form';
import { BELOW_TITLE, MEMBER, memberRow } from './shared';
import { UnionMineHeroCell } from './UnionMineInfoWnd';

/**
 * Shows two lists in one dialog under a shared header. collectState picks the list: the warehouse
 * page uses the row declared here, a shared member row with a sideways list below its title, and
 * the tower page reuses the row of the mine window. Both lists lie in the same panel, and so does
 * the empty text, which follows hasAny.
 */
export const UnionBagResourceCell = component('ug2cgs', MEMBER, (m) =>
  memberRow(
    m,
    m.list({ layout: 'row', left: 0, right: 0, top: BELOW_TITLE, h: 140, gap: 16, selection: 'none' }),
  ),
);

/**
 * hasAny doesn't depend on collectState, so one empty text serves both lists, and code that
 * switches the mode has to set hasAny again for the list that now shows. The rule and delete
 * buttons are tied to neither page and stay in place when the mode changes.
 */
export const UnionBagInfoWnd = component(
  'ug2cgt',
  {
    collectState: pages('warehouse', 'tower'),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    titleCell: CMTitleLabel,
    btnRule: RuleButton,
    delBtn: ButtonSmall,
    loadIcon: loader,
    bagList: list(UnionBagResourceCell),
    towerList: list(UnionMineHeroCell),
    playerName: text,
    allSaveResource: text,
    saveMemberNum: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 1000, frame: m.comWindow, behind: m.bgMask },
      row(
        { h: 150, gap: GAP.near },
        m.loadIcon({ w: 180, h: 130 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.playerName({ style: 'heading', size: 24, lines: 2, middle: true }),
          m.allSaveResource,
          m.saveMemberNum,
        ),
        column(
          { w: 150, gap: GAP.near, justify: 'center' },
          m.btnRule({ align: 'end' }),
          m.delBtn({ w: 150, purpose: 'danger' }),
        ),
      ),
      m.titleCell({ align: 'center' }),
      listPanel(
        m.bagList,
        { show: m.collectState('warehouse') },
        inPanel(m.towerList, { show: m.collectState('tower') }),
        emptyText(m.txtNone, m.hasAny('no')),
      ),
    ),
);
