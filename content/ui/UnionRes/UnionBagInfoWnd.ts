// What members keep in the alliance's warehouse.
import {
  BtnNext_2,
  ButtonSmall,
  ComAwardIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  RuleButton,
} from '../CommonRes';
import {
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

export const UnionBagResourceCell = component(
  'ug2cgs',
  {
    shouSuoState: pages('open', 'folded').from(1),
    headIcon: ComPlayerHeadIcon,
    nextBtn: BtnNext_2,
    playerName: text,
    curNum: text,
    list: list(ComAwardIcon),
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
        ...{ left: 20, right: 20, top: 120, h: 140, layout: 'row', gap: 16, selection: 'none' },
        show: m.shouSuoState('open'),
      }),
    ),
);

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
