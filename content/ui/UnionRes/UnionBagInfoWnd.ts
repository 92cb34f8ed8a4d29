// What members keep in the alliance's warehouse.
import { ButtonSmall, CommonWindow, RuleButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  row,
  text,
} from '../form';
import { memberGoods } from './shared';

export const UnionBagResourceCell = memberGoods('ug2cgs', { layout: 'row' });

export const UnionBagInfoWnd = component(
  'ug2cgt',
  {
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnRule: RuleButton,
    delBtn: ButtonSmall,
    loadIcon: loader,
    bagList: list(UnionBagResourceCell),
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
      listPanel(m.bagList, {}, emptyText(m.txtNone, m.hasAny('no'))),
    ),
);
