// Who digs in the alliance's mine, and what the player has gathered there.
import { ButtonSmall, CommonWindow, RuleButton } from '../CommonRes';
import {
  actions,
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

export const UnionMineHeroCell = memberGoods('k1ipfj', { layout: 'grid', columns: 4, rowGap: 30 });

export const UnionMineInfoWnd = component(
  'av3qfg',
  {
    collectState: pages('digs', 'rests'),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    collectBtn: ButtonSmall,
    btnRule: RuleButton,
    delBtn: ButtonSmall,
    loadIcon: loader,
    list: list(UnionMineHeroCell),
    playerName: text,
    overTimeDest: text,
    collectSpeed: text,
    hasCollectValue: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 1080, frame: m.comWindow, behind: m.bgMask },
      row(
        { h: 190, gap: GAP.near },
        m.loadIcon({ w: 180, h: 140 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.playerName({ style: 'heading' }),
          m.overTimeDest,
          m.collectSpeed({ show: m.collectState('digs') }),
          m.hasCollectValue({ show: m.collectState('digs') }),
        ),
        m.btnRule,
      ),
      listPanel(m.list, {}, emptyText(m.txtNone, m.hasAny('no'))),
      actions(m.delBtn({ purpose: 'danger' }), m.collectBtn({ purpose: 'main' })),
    ),
);
