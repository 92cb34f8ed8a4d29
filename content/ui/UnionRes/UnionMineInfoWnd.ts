// Who digs in the alliance's mine, and what the player has gathered there.
import {
  BtnNext_2,
  ButtonSmall,
  ComAwardIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  RuleButton,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

export const UnionMineHeroCell = component(
  'k1ipfj',
  {
    shouSuoState: pages('open', 'folded').from(1),
    headIcon: ComPlayerHeadIcon,
    nextBtn: BtnNext_2,
    list: list(ComAwardIcon),
    playerName: text,
    curNum: text,
  },
  (m) =>
    stack(
      { w: 576, h: 270 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 18, right: 18, top: 8, h: 104, gap: GAP.near },
        m.headIcon({ w: 88, h: 88 }),
        column(
          { grow: true, justify: 'center' },
          m.playerName({ style: 'heading' }),
          m.curNum({ style: 'small' }),
        ),
        m.nextBtn,
      ),
      m.list({
        ...{ left: 20, right: 20, top: 120, h: 140, layout: 'grid', columns: 4, gap: 16, rowGap: 30 },
        ...{ selection: 'none', show: m.shouSuoState('open') },
      }),
    ),
);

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
